/*
 * Follows one campaign through two restarts of the game: the first shows it, stores its picture
 * and leads to the inventory, the second must show nothing. The campaign is put into the server's
 * table, and its picture is served by a hook on the server's requests.
 */
using Tarvenor.Server.Services.Campaigns;
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Play.Tests;

/// <summary>Tests a campaign with a picture, from the server to the player's response.</summary>
public sealed class CampaignPlayTests : IDisposable
{
    /// <summary>A PNG with a single pixel.</summary>
    static readonly byte[] s_picture = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==");

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_campaign_is_shown_once_and_leads_where_it_points()
    {
        _play.PlayUntilCity();
        Assert.Empty(_play.Rig.FindAll<UiCrmInterstitialDialog>());
        ServePicture();
        // The text with ".." must still lead to one file directly in the campaigns folder, as
        // Pictures does not search subfolders.
        _play.Change(world => world.Table<CampaignRow>().Add(0, "summer/../1", new()
        {
            Picture = $"{_play.Server.Url}/summer.png",
            CallToAction = CrmStaticData.CallToAction.OPEN_INVENTORY,
            DisplayPoints = [CrmStaticData.DisplayPoints.LOGIN],
            EndsAt = DateTimeOffset.UtcNow.AddYears(20).ToUnixTimeSeconds(),
        }));
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Until(() => UiView.OverlayStack is { IsEmpty: false }, "shown the campaign");
        _play.Run(1);
        Assert.Single(Pictures());
        _play.Rig.Click(_play.Seen<UiCrmInterstitialDialog>().m_acceptButton);
        _play.WaitFor(DialogType.Inventory);
        // The picture's file is gone once the player has responded.
        Assert.Empty(Pictures());

        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Run(5);
        Assert.True(UiView.OverlayStack!.IsEmpty);
    }

    /// <summary>
    /// Throws if the folder is missing, so the check for no pictures also needs the folder to
    /// remain.
    /// </summary>
    static IEnumerable<string> Pictures() => Directory.EnumerateFiles(Path.Combine(Device.DataFolder, "campaigns"));

    /// <summary>
    /// False passes a request on to the server's usual handling, true marks it as answered.
    /// </summary>
    void ServePicture() => _play.Server.Disturb = async http =>
    {
        if (http.Request.Path != "/summer.png") return false;
        await http.Response.Body.WriteAsync(s_picture);
        return true;
    };
}
