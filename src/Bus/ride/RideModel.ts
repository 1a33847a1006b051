import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';

/** What the server knows of the player's mounts, and what he asks of it. */
export class RideModel {
  /** Activated mounts, which of them he drives, and how well. */
  readonly rides = new Held(10170001, { id: 0 });
  /** What each hero has refitted. */
  readonly refits = new Held(10170005, { id: 0 });

  async driveRide(ride_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10170002, { ride_id });
    if (answer.ok) {
      Toast.Show('驾驶成功！');
      this.setDriven(answer.data.ride_id);
    }
    return answer;
  }

  async removeRide(ride_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10170003, { ride_id });
    if (answer.ok) {
      Toast.Show('已成功卸下座驾！');
      this.setDriven(0);
    }
    return answer;
  }

  async upGradeRide(): Promise<Answer<unknown>> {
    const answer = await ask(10170004, { id: 0 });
    const { value } = this.rides;
    if (answer.ok && value) {
      value.ride_lv = answer.data.ride_lv;
      this.rides.set();
    }
    return answer;
  }

  /** Completes with the part at its new level. */
  async sendPartRefit(hid: number, part: number): Promise<Answer<unknown>> {
    const answer = await ask(10170006, { hid, part });
    if (answer.ok) await this.refits.load();
    return answer;
  }

  private setDriven(id: number): void {
    for (const ride of this.rides.value?.ride_msg ?? []) ride.state = Number(ride.ride_id === id);
    this.rides.set();
  }
}
