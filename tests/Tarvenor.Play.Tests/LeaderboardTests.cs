/*
 * Drives the leaderboards dialog of a running client against a server, from the power button in
 * the top bar to profiles, alliances and back. xUnit builds a new instance for each test case, so
 * the constructor brings a new game into the city and Dispose ends it. Each test begins with Open,
 * then uses Click, ScrollUntil and Back, which let time pass before or after their input. The
 * properties look up the visible list again at each use, so they stay right when the dialog has
 * been closed and opened anew.
 */
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the world's leaderboards with clicks against the real server.</summary>
public sealed class LeaderboardTests : IDisposable
{
    readonly PlayRig _play = new();

    public LeaderboardTests() => _play.PlayUntilCity();

    static ILeaderboardsDataProvider Ranking => UiView.Data.LeaderboardsDataProvider;
    UiLeaderboardsList List => _play.Seen<UiLeaderboardsList>();
    /// <summary>
    /// True once the list knows how many rows fit on the screen and the data for each index in Rows
    /// has come. With no entries Rows is empty, and then the first condition alone decides.
    /// </summary>
    bool IsLoaded => List.NumVisibleObjectsRequired > 0
        && Rows.All(row => Ranking.EntryExists(List.CurrentLeaderboardType, List.CurrentLeaderboardContext, row));

    /// <summary>
    /// The indexes in view, counted from the scroll offset. With room for 8 rows, offset 0 and 3
    /// entries this gives 0, 1 and 2; at offset 12 of 20 entries it gives 12 to 19.
    /// </summary>
    IEnumerable<int> Rows => Enumerable.Range(List.EntryOffset, Math.Min(List.NumVisibleObjectsRequired, List.GetEntryCount()));

    public void Dispose() => _play.Dispose();

    [Theory]
    [InlineData("Power", "Players")]
    [InlineData("Battles", "Players")]
    [InlineData("Hunts", "Players")]
    [InlineData("Power", "Alliances")]
    public void Each_leaderboard_is_read_to_its_end_and_back(string ranking, string context)
    {
        Open();
        _play.Click(ranking);
        _play.Click(context);
        _play.Until(() => IsLoaded, "shown the first");
        Assert.Equal(0, List.EntryOffset);
        // The end is reached when the last index in view is the last entry: 19 of 20. Last throws
        // on an empty sequence, so the list has to be loaded before this.
        ScrollUntil(() => Rows.Last() == List.GetEntryCount() - 1, down: true);
        ScrollUntil(() => List.EntryOffset == 0, down: false);
    }

    [Fact]
    public void A_row_leads_to_the_profile_and_back_to_the_same_place()
    {
        Open();
        int own = List.GetEntryCount() - 1;                 // a new player has the lowest rank
        ScrollUntil(() => Rows.Last() == own, down: true);
        // Kept for both ways back below: the top bar button and the leaderboards link in the
        // profile must lead to this same offset.
        int offset = List.EntryOffset;
        Click(own);
        _play.WaitFor(DialogType.PlayerProfile);
        Assert.True(_play.Seen<UiPlayerProfileDialog>().m_editPlayerNameButton.SceneObject.ActiveInHierarchy);
        _play.Rig.Click(_play.Rig.Find<UiTopBar>("Top bar").m_button);
        _play.WaitFor(DialogType.Leaderboards);
        Assert.Equal(offset, List.EntryOffset);

        // The row above the player's own is still in view at this offset, and it belongs to
        // somebody else, whose profile offers a mail button.
        Click(own - 1);
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Until(() => _play.Seen<UiPlayerProfileDialog>().m_sendMailButton.SceneObject.ActiveInHierarchy, "shown somebody else");
        _play.Rig.Click(_play.Seen<UiPlayerProfileDialog>().m_leaderboardsLink.m_optionalButton!);
        _play.WaitFor(DialogType.Leaderboards);
        // The link restores the offset too, but leaves no earlier dialog to go back to.
        Assert.Equal((offset, false), (List.EntryOffset, UiView.DialogManager!.CanGoBack));
    }

    [Fact]
    public void The_way_back_shows_each_leaderboard_and_alliance_that_was_seen()
    {
        Open();
        Click(0);
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiPlayerProfileDialog>().m_allianceInfo.m_detailsButton);
        _play.WaitFor(DialogType.AllianceInfo);
        int first = _play.Seen<UiAllianceInfo>().AllianceId;
        _play.Rig.Click(_play.Seen<UiAllianceInfo>().m_overview.m_leaderboardsLink.m_optionalButton!);
        _play.WaitFor(DialogType.Leaderboards);
        _play.Until(() => IsLoaded, "shown the alliances");
        Click(1);
        _play.WaitFor(DialogType.AllianceInfo);
        Assert.NotEqual(first, _play.Seen<UiAllianceInfo>().AllianceId);

        // The trail so far is players, profile, first alliance, alliances, second alliance. The
        // steps back visit it in reverse, and each must restore its own subject and not the one
        // that was seen last.
        Back(DialogType.Leaderboards);
        Assert.Equal(UiLeaderboardContext.Alliance, List.CurrentLeaderboardContext);
        Back(DialogType.AllianceInfo);
        Assert.Equal(first, _play.Seen<UiAllianceInfo>().AllianceId);
        Back(DialogType.PlayerProfile);
        Back(DialogType.Leaderboards);
        Assert.Equal(UiLeaderboardContext.Players, List.CurrentLeaderboardContext);
    }

    [Fact]
    public void A_leaderboard_that_could_not_be_loaded_is_requested_again()
    {
        Open();
        // Only one request fails, so the click on "Try again" gets a real answer.
        _play.Command("net/fail", ("service", "leaderboards"), ("method", "info"), ("status", 200), ("times", 1));
        _play.Click("Alliances");
        _play.Until(() => List.m_failureHint.ActiveInHierarchy, "told of the failure");
        _play.Click("OK");
        _play.Run(1);                           // the button appears where the box was
        _play.Click("Try again");
        _play.Until(() => IsLoaded && !List.m_failureHint.ActiveInHierarchy, "shown the alliances");
        _play.Click("Find an alliance");
        _play.WaitFor(DialogType.Alliances);
    }

    [Fact]
    public void Who_has_found_an_alliance_comes_back_to_its_place()
    {
        Open();
        _play.Click("Alliances");
        _play.Click("Find an alliance");
        _play.WaitFor(DialogType.Alliances);
        _play.Command("alliance/fill", ("members", 3));
        Back(DialogType.Leaderboards);
        // Read after the alliance has been filled, because the name is looked up in the client's
        // own data and must then appear in a row of the list.
        string name = UiView.Data.PlayerDataProvider.GetAllianceName();
        _play.Until(() => _play.Seen<UiLeaderboardEntryNameScore>().m_playerName.m_name.Value == name, "shown its place");
    }

    [Fact]
    public void Alliances_that_are_still_loading_are_not_marked_as_the_player_s_own()
    {
        Open();
        // Held back before the click, so that the request which the click causes is already
        // caught.
        var page = _play.DelayAnswer("leaderboards/list");
        _play.Click("Alliances");
        _play.Until(() => _play.Sees("..."), "waiting for them");
        // Looks at the rows while their data is still missing; after SetResult the same check
        // would say nothing about loading.
        Assert.DoesNotContain(_play.Rig.FindAll<UiGenericLeaderboardEntry>(), row => row.m_ownRankFlag.ActiveInHierarchy);
        page.SetResult();
        _play.Until(() => IsLoaded, "shown them");
    }

    void Open()
    {
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiTopBarPowerButton>().m_button);
        _play.WaitFor(DialogType.Leaderboards);
        _play.Until(() => IsLoaded, "shown the leaderboard");
    }

    void Back(DialogType expected)
    {
        _play.Run(0.6);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(expected);
    }

    /// <summary>
    /// Clicks the row of this index. Single throws unless exactly one active row has it, so the
    /// index must have been scrolled into view.
    /// </summary>
    void Click(int index)
    {
        _play.Run(0.5);
        _play.Rig.Click(_play.Rig.FindAll<UiLeaderboardsListEntry>().Single(row => row.Index == index && row.SceneObject.ActiveInHierarchy));
    }

    void ScrollUntil(Func<bool> isThere, bool down)
    {
        _play.Until(() =>
        {
            // The condition is tested before each turn of the wheel, so nothing moves when the
            // place is already reached. Negative values scroll down.
            if (!isThere()) _play.Rig.Wheel(List.m_optionalParentRect!, down ? -3 : 3);
            return isThere();
        }, "at the right place");
        // Scrolling can bring up rows whose data has not come yet, and callers click or compare
        // them next.
        _play.Until(() => IsLoaded, "shown the rows there");
    }
}
