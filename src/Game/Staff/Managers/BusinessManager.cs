using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Brings the resort's own people to life: whoever is hired is seen at work, and learns all the while.</summary>
public sealed class BusinessManager : Manager<BusinessManager>, ITicks
{
    readonly BusinessStaff[] people = [new Pang(), new Luna(), new Meshi(), new Mei(), new Aily(), new Wei(), new Harold(), new Vin()];

    public IEnumerable<SavedTimer> Timers => people.SelectMany(somebody => new[] { somebody.Busy, somebody.Nap });

    static Json_Staff_Business Table => Json_Staff_Business.instance;

    /// <summary>They learn also while nobody plays.</summary>
    public static void CatchUp(double seconds)
    {
        foreach (var staff in Table.Rows.Where(s => s.Hired))
            staff.Staff_Business_time += seconds;
        Table.Save();
    }

    public void Tick()
    {
        foreach (var staff in Table.Rows.Where(s => s.Hired && s.Staff_Business_time <= s.Training))
            staff.Staff_Business_time += World.Step;
        if (!GameManager.instance.isGameInitialize)
            return;
        foreach (var somebody in people)
            somebody.Pass();
    }
}
