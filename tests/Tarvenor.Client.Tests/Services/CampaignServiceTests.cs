/*
 * Tests the campaign service with the test class itself as its network. Requests are only written
 * to a log, and picture downloads are answered at once from a field, so no waiting is needed. A
 * test calls Start, feeds campaigns through Callbacks and asks for the one to display. Calling
 * Start again on the same data folder acts as a restart, where campaigns can come only from disk.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Locales;
using Tarvenor.Services.Campaigns;

namespace Tarvenor.Client.Tests.Services;

/// <summary>Tests when campaigns are displayed, and what is stored on disk.</summary>
public sealed class CampaignServiceTests : IDisposable, ICrmNetwork
{
    internal static readonly byte[] s_picture = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==");

    readonly TestRig _rig = new();
    readonly List<string> _log = [];
    /// <summary>
    /// A test may replace these bytes before it sends content, to make the download deliver
    /// something else.
    /// </summary>
    byte[] _image = s_picture;

    public ICrmNetworkCallbacks? Callbacks { get; set; }

    /// <summary>
    /// A data folder that does not exist counts as empty, so the tests need not care whether it was
    /// ever created.
    /// </summary>
    static string[] Files => Directory.Exists(Device.DataFolder) ? Directory.GetFiles(Device.DataFolder, "*", SearchOption.AllDirectories) : [];

    public void Dispose() => _rig.Dispose();

    void ICrmNetwork.GetContent(string language, string deviceType, string platform) => _log.Add($"asked in {language}");
    void ICrmNetwork.PostShown(string targetId, string displayPoint) => _log.Add($"{targetId} shown at {displayPoint}");
    void ICrmNetwork.PostAccept(string targetId, string displayPoint) => _log.Add($"{targetId} accepted");
    void ICrmNetwork.PostReject(string targetId, string displayPoint) => _log.Add($"{targetId} declined");
    /// <summary>
    /// Answers within the call, so the pictures have been delivered by the time ContentReceived
    /// returns.
    /// </summary>
    void ICrmNetwork.DownloadImageFor(CrmCampaign campaign) => Callbacks!.ImageDownloadSuccess(_image, campaign);

    [Fact]
    public void The_most_important_campaign_comes_first_also_after_a_restart_and_leaves_nothing_behind()
    {
        var service = Start();
        // A lower number comes first, and with equal numbers the one that ends sooner: "short" (1,
        // 5 hours), "long" (1, 9 hours), "../late" (2). "over" has ended and "bad date" has no
        // readable end, so both are dropped although their 0 would put them in front.
        Callbacks!.ContentReceived([Item("../late", 2, hours: 1), Item("long", 1, hours: 9), Item("short", 1, hours: 5), Item("over", 0, hours: -1),
            Item("bad date", 0, 1) with { ValidTo = "soon" }]);
        // The items name only "city" as their display point.
        Assert.Null(service.GetCampaignForDisplayPoint("map", updateFromBackend: false));
        Assert.Equal("short", service.GetCampaignForDisplayPoint("city", updateFromBackend: false)!.TargetId);

        // No content is sent to this second service, so what it offers was stored by the first,
        // pictures included.
        service = Start();
        foreach (string expected in new[] { "short", "long", "../late" })
        {
            var campaign = service.GetCampaignForDisplayPoint("city", updateFromBackend: false)!;
            Assert.Equal((expected, true), (campaign.TargetId, campaign.Interstitial.Image != null));
            service.Shown(campaign, "city");
            // Declining removes the campaign, which lets the next pass of the loop get the
            // following one.
            service.Declined(campaign, "city", updateFromBackend: false);
        }
        Assert.Equal("short shown at city, short declined, long shown at city, long declined, ../late shown at city, ../late declined",
            string.Join(", ", _log));
        // The last campaign takes its picture and the stored list with it.
        Assert.Empty(Files);
    }

    [Fact]
    public void Another_language_drops_all_campaigns_and_asks_for_new_ones()
    {
        var service = Start();
        Callbacks!.ContentReceived([Item("one", 1, hours: 1)]);
        service.ChangeLanguage(Locale.de_DE);
        Assert.Null(service.GetCampaignForDisplayPoint("city", updateFromBackend: true));
        // One request comes from the change of language, the other from the call above, which asks
        // for an update.
        Assert.Equal(["asked in de_DE", "asked in de_DE"], _log);
    }

    [Fact]
    public void A_picture_that_cannot_be_read_ends_its_campaign()
    {
        var service = Start();
        // Three bytes that form no picture. The download itself still succeeds, so the failure
        // arises on reading.
        _image = [1, 2, 3];
        Callbacks!.ContentReceived([Item("one", 1, hours: 1)]);
        Assert.Null(service.GetCampaignForDisplayPoint("city", updateFromBackend: false));
        Assert.Empty(Files);
        Assert.Single(_rig.Errors);
        _rig.Errors.Clear();
    }

    /// <summary>
    /// A missing list counts as damage and logs one error, while a null inside the list is passed
    /// over silently. Neither keeps the service from starting.
    /// </summary>
    [Theory]
    [InlineData("""{ "_campaigns": null }""", 1)]
    [InlineData("""{ "_campaigns": [null] }""", 0)]
    public void A_damaged_file_is_read_as_an_empty_one(string file, int errors)
    {
        // The file must be in place before Start, which makes the service that reads it.
        Directory.CreateDirectory(Device.DataFolder);
        File.WriteAllText(Path.Combine(Device.DataFolder, "crm.json"), file);
        Assert.Null(Start().GetCampaignForDisplayPoint("city", updateFromBackend: false));
        Assert.Equal(errors, _rig.Errors.Count);
        _rig.Errors.Clear();
    }

    /// <summary>
    /// Has to run before a test uses Callbacks, which is null until a service has been connected to
    /// this network.
    /// </summary>
    CoreCrmService Start()
    {
        var service = new CoreCrmService();
        service.Configure(polling: true, Locale.en_US, this);
        return service;
    }

    /// <summary>
    /// The end lies the given hours from now, so a negative number makes a campaign that is already
    /// over. The id also serves as the target id.
    /// </summary>
    static CrmContent Item(string id, int priority, int hours) =>
        new(id, id, priority, ["city"], AcceptOnView: false, "https://example.org/picture.png", "none",
        "2020-01-01", DateTimeOffset.UtcNow.AddHours(hours).ToString("O"));
}
