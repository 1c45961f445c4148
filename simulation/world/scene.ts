import type { TestService } from '../../service/testing/service';
import { World } from './world';

/** Where most scenarios begin: a new person, signed in on their phone, with nothing to send. */
export async function openingScene(service: TestService) {
  const world = new World(service);
  const eleni = await service.signIn();
  return { world, eleni, phone: await world.addSignedInDevice('phone', eleni) };
}
