/*
 * Checks an army list, a troop slider, a row that watches its visibility, a share button and a
 * sparkling reward. The tests build their widgets on the canvas of a WidgetRig that holds the
 * sample player, and act through clicks, drags or direct calls. They step the rig before reading
 * results that need a frame, and some count callbacks or signals to prove that nothing is told
 * twice.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;
using Tarvenor.Vocabulary;
using static Tarvenor.Client.Tests.Ui.Widgets.WidgetRig;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>Tests widgets that rallies, marches and map cards share.</summary>
public sealed class TroopWidgetTests : IDisposable
{
    readonly WidgetRig _rig = new WidgetRig().WithPlayer();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void An_army_unfolds_with_its_highest_tier_first_unless_it_has_no_troops()
    {
        var army = _rig.Canvas.RallyArmy();
        // The entries are out of order on purpose. Tier 3 must come first, and within tier 1 the
        // damagers stand before the ranged troops although they were added later.
        army.Initialize(new Dictionary<UiTroopId, int> { [TROOP_T1_RANGED] = 5, [TROOP_T3_SIEGE] = 1200, [TROOP_T1_DAMAGER] = 7 }, false, "", 0, 0);
        _rig.Rig.Step(2);
        Assert.Empty(_rig.Rig.VisibleTexts());
        army.ToggleVisibility();
        _rig.Rig.Step(2);
        Assert.Equal(["1,200", "7", "5"], _rig.Rig.VisibleTexts());

        army.Initialize(new Dictionary<UiTroopId, int> { [TROOP_T1_RANGED] = 0 }, true, "", 0, 0);
        // An entry with an amount of 0 counts as no troops, so toggling leaves the army closed.
        army.ToggleVisibility();
        Assert.False(army.SceneObject.ActiveSelf);
    }

    [Fact]
    public void The_slider_of_a_setup_row_falls_back_to_what_its_host_accepts()
    {
        var row = _rig.Canvas.Column().TroopSetupRow();
        _rig.Rig.Step();
        row.Initialize(TROOP_T1_RANGED, (_, wished) => Math.Min(wished, 30), _ => false, _ => false);
        row.SetData(5, 100, 80);
        // The drag goes far past the end, so the slider asks for more than its host allows. The
        // host's callback answers 30, and the slider moves back to that while its maximum stays at
        // 80.
        _rig.Rig.Drag(row.m_troopAmountSlider, new(2000, 0));
        Assert.Equal((30f, 80f), (row.m_troopAmountSlider.Value, row.m_troopAmountSlider.Max));
    }

    [Fact]
    public void A_row_hears_once_when_it_leaves_and_enters_the_view()
    {
        var view = _rig.Canvas.Box("View").Sized(200, 200);
        var row = view.Box("Row").Sized(200, 50).Add<WatchingRow>();
        row.m_visibilityCheckRect = view.Rect;
        row.m_myRectTransform = row.SceneObject.Rect;
        // The view reaches 100 from its centre and the row 25, hence 125. Touching still counts as
        // inside, so 0 and 125 give one "in", 126 and 400 give one "out", and -125 gives the
        // second "in".
        foreach (float y in new[] { 0, 125, 126, 400, -125 })        // at 125 the edges touch
        {
            row.SceneObject.Rect!.AnchoredPosition = new Vector2(0, y);
            _rig.Rig.Step();
        }
        Assert.Equal("in out in ", row.Journal);
    }

    [Fact]
    public void Sharing_needs_an_alliance_and_rests_between_two_clicks()
    {
        var holder = _rig.Canvas.Box("Share");
        var button = holder.Button(ButtonKind.DarkBlue, "Share").Add<UiButton>();
        holder.Add<UiShareButton>(share =>
        {
            share.m_button = button;
            share.m_canvasGroup = holder.Add<CanvasGroup>();
        });
        int shared = 0;
        Get<ShareSelectedWmEntitySignal>().AddListener(() => shared++);
        _rig.Rig.Step(2);
        Assert.False(button.SceneObject.ActiveSelf);

        button.SceneObject.SetActive(true);        // as for a member of an alliance
        _rig.Rig.Step(2);
        _rig.Rig.Click(button);
        // This click falls into the rest after the first and sends nothing. Six seconds later the
        // button works again, so three clicks make two signals.
        _rig.Rig.Click(button);
        _rig.Rig.Step(6, dt: 1);
        _rig.Rig.Click(button);
        Assert.Equal(2, shared);
    }

    [Fact]
    public void A_reward_sparkles_after_its_delay_and_again_after_each_interval()
    {
        var reward = _rig.Canvas.Box("Reward");
        var particles = new SceneObject("Sparkle").Add<ParticleSystem>();
        var sparkle = reward.Add<RewardSparklingController>(controller =>
        {
            controller.m_particleSystem = particles;
            controller.m_secondsDelay = 0.5f;
            controller.m_repeatAfterSeconds = 1;
        });
        List<int> starts = [];
        for (int quarter = 1; quarter <= 10; quarter++)
        {
            // Stopping before each step means that particles found playing afterwards were started
            // within that quarter. The delay of 0.5 s ends in quarter 2, and the interval of one
            // second adds four quarters each time.
            sparkle.Stop();
            _rig.Rig.Step(1, dt: 0.25f);
            if (particles.IsPlaying) starts.Add(quarter);
        }
        Assert.Equal([2, 6, 10], starts);
        // The last quarter of the loop has just started the particles, so they are playing when
        // the reward is switched off.
        reward.SetActive(false);
        Assert.False(particles.IsPlaying);
    }

    /// <summary>
    /// Records the calls of its base class in order, so a repeated or missing call shows up in the
    /// text.
    /// </summary>
    sealed class WatchingRow : UiVisibilityListEntry
    {
        public string Journal { get; private set; } = "";

        protected override void OnBecameInvisible() => Journal += "out ";
        protected override void OnBecameVisible() => Journal += "in ";
    }
}
