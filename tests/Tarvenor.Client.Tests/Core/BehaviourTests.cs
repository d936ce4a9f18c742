/*
 * Tests small scene and interface behaviours, each on objects built for it: a citizen that grows
 * and shrinks, a particle effect started ahead of time, an indicator arrow, a folding group and a
 * picture loaded on demand. The tests share a widget rig and advance it through Step, whose frame
 * length they stretch where slow frames matter.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Core.Behaviours;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Client.Tests.Core;

public sealed class BehaviourTests : IDisposable
{
    readonly WidgetRig m_widgets = new();

    public void Dispose() => m_widgets.Dispose();

    void Step(int frames = 1, float dt = 1f / 60) => m_widgets.Rig.Step(frames, dt);

    [Fact]
    public void A_citizen_reaches_his_size_and_vanishes_also_in_slow_frames()
    {
        var figure = new SceneObject("citizen") { Transform = { LocalScale = new(2) } };
        var spawn = figure.Add<WavingCitizenSpawnBehaviour>();
        Step(1, 0.5f);
        // After 0.5 of 0.78 seconds, 0.28 remain, and the formula gives about 0.664 of the size,
        // so 1.33 for a figure of scale 2.
        Assert.Equal(2 * (0.5 / 0.78 - Math.Sin(0.28 * 11.9) * 0.12), figure.Transform.LocalScale.X, 0.001);
        Step(1, 0.5f);
        // The second frame ends at 1.0 seconds, well past 0.78, yet the scale must land on exactly
        // 2 and not beyond it.
        Assert.Equal(new(2), figure.Transform.LocalScale);
        // Disabling starts the way out, which has to reach zero within 3 frames of 0.15 seconds.
        spawn.Enabled = false;
        Step(3, 0.15f);
        Assert.Equal(Vector3.Zero, figure.Transform.LocalScale);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_effect_is_in_full_swing_at_once(bool plays)
    {
        var thing = new SceneObject("smoke");
        // Inactive while it is put together, so that the effect does not wake before its settings
        // and the reference to it are in place.
        thing.SetActive(false);
        var smoke = thing.Add<ParticleSystem>(p => (p.PlayOnWake, p.RateOverTime) = (plays, 10));
        thing.Add<FastForwardParticle>(f => f.m_particleSystem = smoke);
        thing.SetActive(true);
        Step();
        // At 10 particles a second, one frame of 1/60 second would yield at most one. More than 5
        // therefore proves the fast-forward, which must also leave an effect that does not play on
        // waking stopped.
        Assert.Equal((true, plays), (smoke.Count > 5, smoke.IsPlaying));
    }

    [Fact]
    public void The_arrow_bobs_on_over_the_same_target_and_hides_without_one()
    {
        SceneObject thing = new("arrow"), target = new("farm") { Transform = { Position = new(3, 1, 4) } };
        var renderer = thing.Add<MeshRenderer>();
        var arrow = thing.Add<IndicatorArrow>();
        arrow.UpdateIndicator(target);
        Step(1, 0.25f);
        // Naming the same target again must not disturb the arrow.
        arrow.UpdateIndicator(target);
        arrow.UpdateIndicator(null);
        Step(1, 0.25f);
        // The arrow hangs 15 above the target's height of 1. Without a target only the renderer is
        // switched off, and the arrow is not sent elsewhere.
        Assert.Equal((new Vector3(3, 16, 4), false), (thing.Transform.Position, renderer.Enabled));
    }

    [Fact]
    public void A_group_folds_and_unfolds()
    {
        SceneObject small = new("small", m_widgets.Canvas, rect: true), large = new("large", m_widgets.Canvas, rect: true);
        UiButton fold = large.Add<UiButton>(), unfold = small.Add<UiButton>();
        var group = m_widgets.Canvas.Add<UiCollapsableComponent>(c =>
        {
            c.m_groupCollapsed = small;
            c.m_groupUncollapsed = large;
            c.m_collapseButton = fold;
            c.m_uncollapseButton = unfold;
        });
        Step();
        fold.PerformClick();
        Assert.Equal((true, false), (small.ActiveSelf, large.ActiveSelf));
        unfold.PerformClick();
        Assert.Equal((false, true), (small.ActiveSelf, large.ActiveSelf));
        Life.DestroyNow(group);
        // The buttons outlive the group, so its destruction has to take its callbacks off them.
        Assert.False(fold.HasClickCallback || unfold.HasClickCallback);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_picture_is_fetched_each_time_it_is_needed(bool inBackground)
    {
        AssetLoader.Instance.LoadAllNow();
        const string bundle = AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE;
        string path = AssetLoader.Instance.LoadAssetBundle(bundle).NormalizedAssetNames.First(name => name.StartsWith("icons/"));
        var image = new SceneObject("picture", m_widgets.Canvas, rect: true).Add<Image>(i => i.Enabled = false);
        var demand = image.Add<SpriteOnDemandComponent>(d =>
        {
            d.m_image = image;
            d.m_assetPath = path;
            d.m_assetBundle = bundle;
            d.m_loadAsync = inBackground;
            d.m_resetOnDisable = true;
        });
        // In the foreground the sprite is there as soon as the component is added; in the
        // background it is still missing.
        Assert.Equal(inBackground, image.Sprite == null);
        m_widgets.Rig.StepUntil(() => image.Enabled && image.Sprite != null);
        demand.Enabled = false;
        Assert.Null(image.Sprite);
        demand.Enabled = true;
        // No frame passes after enabling, so the second fetch must deliver at once, in the
        // background case too.
        Assert.NotNull(image.Sprite);
    }
}
