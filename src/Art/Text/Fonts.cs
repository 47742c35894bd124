using System.Collections.Concurrent;
using Lettering = Mewbay.Engine.Face;

namespace Mewbay.Art;

/// Which fonts a text asks, one after the other: those of the language first, then whoever has the letter.
public sealed class Fonts(string folder)
{
    const string Round = "Fredoka_600SemiBold",
        Soft = "Fredoka_500Medium",
        Text = "Nunito_800ExtraBold",
        Vietnamese = "Baloo2_600SemiBold",
        Korean = "Jua_400Regular",
        AllKorean = "GowunDodum_400Regular",
        Japanese = "MPLUSRounded1c_700Bold",
        Simplified = "NotoSansSC_700Bold",
        Traditional = "NotoSansTC_700Bold",
        Thai = "Mali_600SemiBold";

    readonly ConcurrentDictionary<string, FontFile> files = [];
    readonly ConcurrentDictionary<(int, Lettering), FontFile[]> orders = [];

    public FontFile[] Order(int language, Lettering face) =>
        orders.GetOrAdd((language, face), _ => [.. Names(language, face).Distinct().Select(Load)]);

    FontFile Load(string name) => files.GetOrAdd(name, n => new FontFile(Path.Combine(folder, n + ".ttf")));

    static IEnumerable<string> Names(int language, Lettering face)
    {
        string latin = face switch
        {
            Lettering.Title => Round,
            Lettering.Label => Soft,
            _ => Text,
        };
        string own = language switch
        {
            0 => Korean,
            4 => Simplified,
            5 => Traditional,
            8 => Japanese,
            11 => Thai,
            12 => Text,
            13 when face != Lettering.Body => Vietnamese,
            _ => latin,
        };
        return [own, latin, Text, Vietnamese, Korean, AllKorean, Japanese, Simplified, Traditional, Thai];
    }
}
