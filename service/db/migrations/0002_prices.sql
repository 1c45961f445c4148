CREATE TABLE "price_changes" (
	"product_id" text NOT NULL,
	"retailer" text NOT NULL,
	"observed" text NOT NULL,
	"price" double precision NOT NULL,
	CONSTRAINT "price_changes_product_id_retailer_observed_pk" PRIMARY KEY("product_id","retailer","observed")
);
--> statement-breakpoint
CREATE TABLE "shelf_labels" (
	"product_id" text PRIMARY KEY NOT NULL,
	"table" jsonb NOT NULL,
	"source" text NOT NULL,
	"source_url" text
);
