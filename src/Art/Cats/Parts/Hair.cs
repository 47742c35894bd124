namespace Mewbay.Art;

/// A hairdo in head space. Without a colour of its own it grows out of the fur and shares its outline.
sealed record Hair(string Front, string Behind = "")
{
    public string Lines { get; init; } = "";

    public static readonly Hair Curl =
            new("M-16,-30 C-15,-46 -8,-57 6,-58 C16,-58 18,-48 10,-45 C8,-49 2,-48 3,-42 C6,-38 14,-36 18,-30 Z") { Lines = "-9,-33 2,-34 9,-38" },
        Tuft =
            new(
                "M-17,-29 C-16,-42 -14,-47 -16,-53 C-8,-50 -5,-47 -3,-44 C-2,-50 0,-55 -1,-60 C7,-55 9,-49 9,-44 C12,-47 15,-48 18,-48 C15,-41 16,-36 17,-29 Z"
            );
}
