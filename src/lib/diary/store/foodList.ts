import type { Food } from '@/lib/catalog/food';
import { mergeFoodSeeds } from '@/lib/catalog/load/seeds';
import type { LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import { loadOnce } from '@/lib/values/promises';
import type { FoodAccess } from './repository';

/** The catalog brings every other food back at each launch. */
export function isStoredFood({ source }: Food): boolean {
  return source === 'user' || source === 'off';
}

/** The half of a repository that holds the foods in memory. Each repository says how they are stored. */
export abstract class FoodList implements FoodAccess {
  private readonly mergeCatalogOnce = loadOnce(() => this.mergeCatalog());

  /** A change makes a new list: callers hold on to the ones that they were given. */
  protected constructor(protected foods: Food[]) {}

  protected abstract diaryLogged(): Promise<LoggedFoods>;
  protected abstract storeFood(food: Food): Promise<void>;
  protected abstract deleteFood(externalId: string): Promise<void>;

  ensureCatalog(): Promise<void> {
    return this.mergeCatalogOnce();
  }

  async listFoods(): Promise<Food[]> {
    await this.ensureCatalog();
    return this.foods;
  }

  async searchFoods(query: string): Promise<Food[]> {
    await this.ensureCatalog();
    const { searchHeldFoods } = await import('./catalogAccess');
    const logged = await this.diaryLogged();
    return searchHeldFoods(this.foods, query, logged);
  }

  async upsertFood(food: Food): Promise<void> {
    if (this.heldAs(food)?.source === 'user') return;
    await this.change(this.foodsWith(food), async () => {
      if (isStoredFood(food)) await this.storeFood(food);
    });
  }

  async replaceFood(food: Food): Promise<void> {
    await this.ensureCatalog();
    await this.change(this.foodsWith(food), () => this.storeFood(food));
  }

  async removeFood(externalId: string): Promise<void> {
    const others = this.foods.filter((food) => food.externalId !== externalId);
    if (others.length === this.foods.length) return;
    await this.change(others, () => this.deleteFood(externalId));
  }

  /** A change that can't be stored is taken back, or another try would find nothing left to store. */
  private async change(foods: Food[], store: () => Promise<void>): Promise<void> {
    const before = this.foods;
    this.foods = foods;
    try {
      await store();
    } catch (failure) {
      if (this.foods === foods) this.foods = before;
      throw failure;
    }
  }

  private heldAs({ id, externalId }: Food): Food | undefined {
    return this.foods.find((food) => food.externalId === externalId || food.id === id);
  }

  private foodsWith(food: Food): Food[] {
    const held = this.heldAs(food);
    return held ? this.foods.map((other) => (other === held ? food : other)) : [...this.foods, food];
  }

  private async mergeCatalog(): Promise<void> {
    // Asked first, so that the database works on it while the catalog loads.
    const logged = this.diaryLogged();
    const { catalogSeeds } = await import('./catalogAccess');
    const seeds = await catalogSeeds(logged);
    this.foods = mergeFoodSeeds(this.foods, seeds);
  }
}
