using System.Security.Cryptography;
using System.Text.Json;
using Mewbay.Engine;

namespace Mewbay.Game;

// What is the player's although no counter shows it yet, because it lies on a floor or flies. It has a file of its own, written
// together with what it left and what it joins: a power cut neither takes it nor pays it twice.
public sealed partial class ItemManager
{
    const string File = JsonManager.SavePath + "/Owed.json";

    /// <summary>Paid for somebody or something that the player hasn't got yet.</summary>
    public Price? Advance
    {
        private get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed();
        }
    }

    /// <summary>Something has joined or left the floor or the air.</summary>
    void Changed() => World.Unsaved.Add(File, Owed, Close);

    string Owed() =>
        JsonSerializer.Serialize(
            floor
                .Select(item => (item.Drop.Kind, Amount: item.Drop.Value))
                .Concat(underway.Select(d => (d.Kind, d.Amount)))
                .Concat(Advance is { } price ? [(price.Money, price.Amount)] : [])
                .GroupBy(owed => owed.Kind.Icon, owed => owed.Amount)
                .ToDictionary(kind => kind.Key, kind => kind.Sum())
        );

    string Close(string text) => Seal.Close(text, World.Platform.Settings.SaveKey);

    /// <summary>Pays what a game that was cut off still owed.</summary>
    public void PayOwed()
    {
        var files = World.Platform.Files;
        try
        {
            // If it waits for the disk, this very game has paid it.
            if (World.Unsaved.Waiting(File) != null || files.Read(File) is not { } text)
                return;
            text = Seal.Open(text, World.Platform.Settings.SaveKey);
            World.Unsaved.Know(File, text, Close);
            foreach (var (icon, amount) in JsonSerializer.Deserialize<Dictionary<string, double>>(text) ?? [])
                if (amount > 0 && double.IsFinite(amount))
                    Money.All.FirstOrDefault(kind => kind.Icon == icon)?.Earn(amount);
            Changed();
        }
        catch (Exception e) when (e is IOException or CryptographicException or FormatException or JsonException)
        {
            World.Platform.Log.Say($"{File}: {e.Message} {files.PutAside(File)}");
        }
    }
}
