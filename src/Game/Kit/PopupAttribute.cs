using System.Reflection;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The name by which a screen is asked for. One class may serve several names; it finds its own in Name.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class PopupAttribute(string name) : Attribute
{
    public string Name => name;

    public static string NameOf<T>()
        where T : Screen => typeof(T).GetCustomAttributes<PopupAttribute>(false).First().Name;

    /// <summary>Makes all screens of the game known by their names.</summary>
    public static void RegisterAll(Screens screens)
    {
        foreach (var type in typeof(PopupAttribute).Assembly.GetTypes())
        foreach (var popup in type.GetCustomAttributes<PopupAttribute>(false))
            screens.Register(popup.Name, () => (Screen)Activator.CreateInstance(type)!);
        foreach (string name in AdReward.All.Keys)
            screens.Register(name, () => new UI_AdReward());
        foreach (string offer in UI_SpecialGuest.Offers)
            screens.Register(UI_SpecialGuest.Names + offer, () => new UI_SpecialGuest());
    }
}
