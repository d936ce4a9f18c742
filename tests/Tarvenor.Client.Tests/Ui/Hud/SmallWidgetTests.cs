/*
 * Exercises widgets from one gallery scene: tooltips, star ratings, a skill list, a delete button
 * and a reward list, and also two components that the tests create themselves. The constructor
 * loads the scene and steps it before anything is looked up. Tests then act through the rig's
 * mouse or through properties, and read the result from the widgets, the signals or the shared
 * selection model.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Injection;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Client.Tests.Ui.Hud;

/// <summary>Tests small widgets that several screens share.</summary>
public sealed class SmallWidgetTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public SmallWidgetTests()
    {
        _rig.Load("Hud.SmallWidgets");
        _rig.Step(5);
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Single throws if the scene has no T or several, so this suits only widgets that occur once.
    /// </summary>
    T The<T>() where T : class => _rig.FindAll<T>().Single();

    [Fact]
    public void A_tooltip_opens_under_a_resting_mouse_survives_a_click_and_closes_when_the_mouse_leaves()
    {
        var button = _rig.FindAll<UiGuardianBattleSkillEntry>().First().m_button;
        bool IsOpen() => UiView.ToolTip!.m_openCloseAnimator.IsOpen;

        _rig.MoveTo(button);
        // After ten frames the tooltip must still be closed and after sixty more open, so the
        // delay is checked from both sides.
        _rig.Step(10);
        Assert.False(IsOpen());
        _rig.Step(60);
        Assert.True(IsOpen());
        _rig.Click(button);
        _rig.Step(30);
        Assert.True(IsOpen());
        _rig.MoveTo(Vector2.One);
        _rig.Step(30);
        Assert.False(IsOpen());
    }

    [Fact]
    public void Rating_never_goes_beyond_its_stars()
    {
        var stars = The<StarRanking>();
        // Draws the rating as text: "*" for an active star with the filled sprite, "-" for one
        // with another sprite. Inactive stars are left out, so the length is the current maximum.
        string Seen() => string.Concat(_rig.FindAll<Image>().Where(star => star.Transform.Parent == stars.Transform && star.SceneObject.ActiveSelf)
            .Select(star => star.Sprite == stars.m_starImage ? '*' : '-'));
        // 6 is more than the five stars. Three are lit and not five, so a rating that is too high
        // is not simply cut to the maximum.
        stars.CurrentRating = 6;
        Assert.Equal("***--", Seen());
        stars.MaxRating = 2;
        Assert.Equal("**", Seen());
        // Lowering the maximum to 2 has cut the rating for good: the four new stars stay dark.
        stars.MaxRating = 6;
        Assert.Equal("**----", Seen());
    }

    /// <summary>
    /// Up to three stars light up from the left. A rating of 4 leaves out the first object and uses
    /// the last four.
    /// </summary>
    [Theory]
    [InlineData(0, "-----")]
    [InlineData(1, "*----")]
    [InlineData(3, "***--")]
    [InlineData(4, "-****")]
    public void Stars_of_a_marker_stay_symmetrical(int rating, string seen)
    {
        // The expected text also sets the number of star objects, one for each character.
        var marker = new SceneObject("Marker").Add<StarRankingGenericMarker>(m => m.m_starImage = [.. seen.Select(_ => new SceneObject("Star"))]);
        marker.CurrentRating = rating;
        Assert.Equal(seen, string.Concat(marker.m_starImage.Select(star => star.ActiveSelf ? '*' : '-')));
    }

    /// <summary>
    /// One skill still gets two places. Six are laid out by rows and stand still, while seven start
    /// to the right of their resting place and slide in.
    /// </summary>
    [Theory]
    [InlineData(1, 2, GridConstraint.Columns, false)]
    [InlineData(6, 6, GridConstraint.Rows, false)]
    [InlineData(7, 7, GridConstraint.Rows, true)]
    public void Skills_fill_two_columns_and_then_scroll(int size, int places, GridConstraint order, bool comesIn)
    {
        var skills = The<UiGuardianBattleSkillList>();
        skills.Initialize(size);
        Assert.Equal((places, order, comesIn), (skills.GetEntryCount(), skills.m_gridLayout.Constraint, skills.SceneObject.Rect!.AnchoredPosition.X > 0));
        _rig.Step(120);
        // By now the slide must have ended, give or take one unit.
        Assert.InRange(skills.SceneObject.Rect.AnchoredPosition.X, -1, 1);
    }

    [Theory]
    [InlineData("Yes", true)]
    [InlineData("No", false)]
    public void Reports_are_deleted_only_when_the_player_is_sure(string answer, bool deleted)
    {
        // The signal and the callback write to one list, so the test also checks that the signal
        // is sent before the callback is told. After "No" neither may happen.
        List<string> done = [];
        Context.Root!.Binder.Get<UiDeleteAllMailsSignal>().AddListener((id, type) => done.Add($"{id} {type}"));
        The<UiClearAllButton>().SetClickCallback(() => done.Add("told"));
        _rig.Click(The<UiClearAllButton>());
        _rig.Step(30);
        _rig.Click(_rig.Label(answer));
        Assert.Equal(deleted ? ["-1 FarmingReport", "told"] : [], done);
    }

    [Fact]
    public void Gifts_stand_behind_the_first_reward()
    {
        var list = The<UiRewardList>();
        // The gift takes the second place, between the two chests and keys that are the rewards
        // proper.
        Assert.Equal(
            ["Bronze chest", "Tiraya hunt: small gift", "Bronze key"],
            Enumerable.Range(0, list.GetEntryCount()).Select(i => ((UiRewardListEntry)list.GetEntry(i)!).m_name.Value));
    }

    [Theory]
    [InlineData(PointOfInterestType.Building, -1)]
    [InlineData(PointOfInterestType.ParadeGround, 25)]
    public void Closing_screen_lets_go_of_its_own_kind_of_place(PointOfInterestType about, int chosenAfterwards)
    {
        UiView.SelectionModel.BuildingSlotId = 25;
        var screen = new SceneObject("Screen");
        screen.Add<UiDeselectPointOfInterestWhenClosed>(d => d.m_requiredPointOfInterestType = about);
        // Gives the component a frame to start before the screen closes.
        _rig.Step();
        screen.SetActive(false);
        // Slot 25 is let go only if the component is set to Building; for ParadeGround the
        // selection stays.
        Assert.Equal(chosenAfterwards, UiView.SelectionModel.BuildingSlotId);
    }
}
