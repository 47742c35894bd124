using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Brings the resort's own people to life: whoever is hired is seen at work, and learns all the while.</summary>
public sealed class BusinessManager : Manager<BusinessManager>, ITicks
{
    readonly BusinessStaff[] people = [new Pang(), new Luna(), new Meshi(), new Mei(), new Aily(), new Wei(), new Harold(), new Vin()];

    public void Tick()
    {
        foreach (var staff in Json_Staff_Business.instance.Rows.Where(s => s.Hired && s.Staff_Business_time <= s.Training))
            staff.Staff_Business_time += World.Step;
        if (!GameManager.instance.isGameInitialize)
            return;
        foreach (var somebody in people)
            somebody.Pass();
    }
}
