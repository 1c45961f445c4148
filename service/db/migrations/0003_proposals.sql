CREATE TABLE "proposal_photos" (
	"proposal_id" uuid NOT NULL,
	"position" integer NOT NULL,
	"person_id" uuid NOT NULL,
	"jpeg" "bytea" NOT NULL,
	CONSTRAINT "proposal_photos_proposal_id_position_pk" PRIMARY KEY("proposal_id","position")
);
--> statement-breakpoint
CREATE TABLE "proposals" (
	"id" uuid PRIMARY KEY DEFAULT gen_random_uuid() NOT NULL,
	"person_id" uuid,
	"kind" text NOT NULL,
	"code" text NOT NULL,
	"target" text,
	"barcode" text,
	"name" text NOT NULL,
	"pack" jsonb,
	"search_text" text,
	"ingredients" text,
	"read" jsonb,
	"checks" jsonb NOT NULL,
	"base" jsonb,
	"created_at" timestamp with time zone NOT NULL,
	"status" text DEFAULT 'pending' NOT NULL,
	"reason" text,
	"decided_by" text,
	"decided_at" timestamp with time zone,
	"agrees_with" uuid,
	"reviewed_at" timestamp with time zone,
	"unseen" boolean DEFAULT false NOT NULL
);
--> statement-breakpoint
ALTER TABLE "proposal_photos" ADD CONSTRAINT "proposal_photos_proposal_id_proposals_id_fk" FOREIGN KEY ("proposal_id") REFERENCES "public"."proposals"("id") ON DELETE cascade ON UPDATE no action;--> statement-breakpoint
ALTER TABLE "proposal_photos" ADD CONSTRAINT "proposal_photos_person_id_people_id_fk" FOREIGN KEY ("person_id") REFERENCES "public"."people"("id") ON DELETE cascade ON UPDATE no action;--> statement-breakpoint
ALTER TABLE "proposals" ADD CONSTRAINT "proposals_person_id_people_id_fk" FOREIGN KEY ("person_id") REFERENCES "public"."people"("id") ON DELETE set null ON UPDATE no action;--> statement-breakpoint
CREATE INDEX "proposal_photos_person_id_index" ON "proposal_photos" USING btree ("person_id");--> statement-breakpoint
CREATE INDEX "proposals_code_index" ON "proposals" USING btree ("code");--> statement-breakpoint
CREATE INDEX "proposals_person_id_index" ON "proposals" USING btree ("person_id");--> statement-breakpoint
CREATE INDEX "proposals_status_kind_index" ON "proposals" USING btree ("status","kind");