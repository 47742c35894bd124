namespace Mewbay.Engine;

/// <summary>Everything outside the game, behind one interface each. What isn't given is a stand-in that lives in memory.</summary>
public sealed class Platform
{
    public ILog Log = new StrictLog();
    public IFiles Files = new MemoryFiles();
    public IResources Resources = new ResourceFolder(".");
    public Preferences Preferences
    {
        get => field ??= new(this);
        set;
    }
    public IClock Clock = new SystemClock();
    public INetworkTime NetworkTime = new NoNetwork();
    public IDocumentStore Documents = new MemoryDocuments();
    public ITypesetter Type = new RoughTypesetter();
    public IBodies Bodies = new RoughBodies();
    public ISound Sound = new Silence();
    public IWindow Window = new NoWindow();
    public IAds Ads = new InstantAds();
    public IPurchases Purchases = new NoPurchases();
    public IAnalytics Analytics = new QuietAnalytics();
    public ISharing Sharing = new SharingRecord();
    public IOffers Offers = new NoOffers();
    public IAttribution Attribution = new AttributionRecord();
    public IPost Post = new PostRecord();
    public INotifications Notifications = new NotificationRecord();
    public Settings Settings = new();
    public Machine Machine = new("Test", "None");

    /// <summary>The language that the device speaks: "de", "pt-BR", "zh-Hant".</summary>
    public string Language = "en";
}

/// <summary>What an owner of the game may set. The defaults make a working game.</summary>
public sealed record Settings
{
    /// <summary>Sixteen ASCII characters. A save can only be read with the key it was written with.</summary>
    public string SaveKey { get; init; } = "quietLampOrchard";

    /// <summary>Opens the developer panel; without one it can't be opened.</summary>
    public string DeveloperCode { get; init; } = "";

    /// <summary>Where letters to the team go. Without it nobody is asked to write.</summary>
    public string SupportAddress { get; init; } = "";

    /// <summary>Where codes are sent. Without it the game knows its own.</summary>
    public string CodeServer { get; init; } = "";

    /// <summary>Where players may say what they think of the game. Without it nobody is asked.</summary>
    public string Page { get; init; } = "";

    /// <summary>What the game does with what it knows of players. Without it nobody is led there.</summary>
    public string PrivacyPolicy { get; init; } = "";

    /// <summary>What players are asked on the resort's birthday, in Korean and in English. Without an https address nobody is asked.</summary>
    public (string Korean, string Others) Survey { get; init; } = ("", "");
    public IReadOnlyList<string> TimeServers { get; init; } = ["pool.ntp.org", "time.google.com"];
}
