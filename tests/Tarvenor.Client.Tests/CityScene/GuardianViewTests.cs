/*
 * Tests how the 3D view of a guardian picks its figure, material, animation and effects from the
 * guardian model, and how it behaves while a guardian is summoned, evolved or sacrificed. Set
 * plays the part of the server by writing a state into the model, and Show puts the view on the
 * stage and lets time pass so that the figure is there. Tests that need a known state call Set
 * before Show. The rig, the stage and the view are shared by the steps of one test.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Guardians;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class GuardianViewTests : IDisposable
{
    const string TREE = "MONSTER_HEALER_TREE", MONKEY = "MONSTER_SIEGE_MONKEY";
    const int ME = 7, ENEMY = 8;

    static readonly int s_alpha = Shader.Id("_Alpha");

    readonly FeatureRig _rig = new();
    readonly SceneObject _stage = new("stage");
    readonly Guardian3DView _view;

    public GuardianViewTests()
    {
        // The view is fetched last, when the bundles, the static data and the own player id are in
        // place for it to draw on.
        AssetBundleHelper.LoadAllNow();
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<PlayerModel>().Initialize(new() { id = ME }, vipLevelUp: false);
        _view = _rig.Get<Guardian3DView>();
    }

    SceneObject Figure => _view.Asset!.Asset!;
    SkinnedRenderer Skin => Figure.GetInChildren<SkinnedRenderer>(inactive: true)!;

    public void Dispose()
    {
        // An error that the rig recorded fails the test here, even if its own assertions passed.
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    /// <summary>
    /// Evolution levels share looks: 0 gives look 1, 2 gives look 2 and 5 gives look 3. The last
    /// row differs from the third in owner as well as level: a captured guardian shown for the
    /// enemy keeps the Awake material, but still moves as a captive and wears shackles.
    /// </summary>
    [Theory]
    [InlineData(ME, GuardianState_SUMMONED, 0, "1", "Awake", "Awake", false, true)]
    [InlineData(ME, GuardianState_SUMMONED, 5, "3", "Awake", "Awake", false, true)]
    [InlineData(ME, GuardianState_CAPTURED, 2, "2", "Captive", "Captive", true, true)]
    [InlineData(ME, GuardianState_RESURRECTING, 0, "1", "Burnt", "Burnt", false, false)]
    [InlineData(ENEMY, GuardianState_CAPTURED, 0, "1", "Awake", "Captive", true, true)]
    public void Shows_evolution_state_and_owner(int owner, Resp.GuardianState state, int evolution, string look,
        string material, string moves, bool chained, bool shines)
    {
        Set(TREE, state, evolution, owner);
        Show(TREE, owner);
        Assert.Equal((TREE, $"{TREE}{look}"), (_view.GuardianId, _view.Asset!.AssetPath.Split('/')[^1]));
        Assert.Equal((material, $"{TREE}_{moves}"), (Skin.SharedMaterial!.Name, Figure.Get<Animator>()!.Controller!.Name.Split('/')[^1].Split('.')[0]));
        Assert.Equal(chained, Figure.GetInChildren<GuardianShackles>() != null);
        Assert.Equal(shines, Figure.GetInChildren<ParticleSystem>() is not null);
    }

    [Fact]
    public void A_guardian_that_nobody_has_is_a_statue_until_its_summoning_shows_it_alive()
    {
        // Nothing was written to the model for this guardian, which is what makes it a statue.
        Show(TREE, ME);
        var statue = Figure;
        Assert.Equal("Stone", Skin.SharedMaterial!.Name);

        int prepared = 0;
        _view.Summon(_ => prepared++);
        _rig.Step(1);
        // The callback reports that the summoning is prepared, while the figure is still stone. It
        // changes only after the animation and the new model state.
        Assert.Equal((1, "Stone"), (prepared, Skin.SharedMaterial!.Name));
        _view.PlayManifestAnimation();
        Set(TREE, GuardianState_SUMMONED, evolution: 0, ME);       // the server's response
        Assert.True(_view.InStateTransition);
        _view.FinishManifestAnimationInstant();
        _rig.Step(1);
        Assert.False(_view.InStateTransition);
        Assert.Equal(["Awake"], Skin.SharedMaterials.Select(m => m.Name));
        // The statue itself comes alive; no second figure takes its place.
        Assert.Same(statue, Figure);
    }

    [Fact]
    public void The_old_figure_stays_until_the_next_evolution_is_loaded_and_comes_back_if_the_server_refuses()
    {
        Set(TREE, GuardianState_SUMMONED, evolution: 1, ME);
        Show(TREE, ME);
        var before = Figure;
        int loaded = 0;
        _view.Evolve(_ => loaded++);
        // Checked before time passes: the call to Evolve alone must not remove the old figure, or
        // there would be a gap while the next one loads.
        Assert.Same(before, Figure);
        _rig.Step(1);
        Assert.Equal((1, $"{TREE}2"), (loaded, Figure.Name));
        // The model still holds evolution 1 because no Set followed, and that stands for the
        // refusal. Update goes by the model and so brings the earlier figure back.
        _view.Update();
        _rig.Step(1);
        Assert.Same(before, Figure);
    }

    [Fact]
    public void Figures_are_used_again()
    {
        Show(TREE, ME);
        var tree = Figure;
        Show(MONKEY, ME);
        var monkey = Figure;
        // Each round covers both ways to change figures: the tree directly replaces the monkey,
        // while the monkey comes after an explicit Destroy.
        for (int round = 0; round < 2; round++)
        {
            Show(TREE, ME);
            Assert.Same(tree, Figure);
            _view.Destroy();
            Show(MONKEY, ME);
            Assert.Same(monkey, Figure);
        }
    }

    [Fact]
    public void Values_that_are_set_early_reach_the_figure_and_not_the_material_of_the_others()
    {
        _view.SetMaterialFloat(s_alpha, 0.4f);
        Show(TREE, ME);
        Assert.Equal(0.4f, _view.GetMaterialFloat(s_alpha));
        _view.Destroy();
        Show(TREE, ME);
        // The figure shown after Destroy is back at 1, so the 0.4 was left neither in the view nor
        // in a material that later figures use.
        Assert.Equal(1, _view.GetMaterialFloat(s_alpha));
    }

    [Fact]
    public void A_sacrifice_tells_its_end_once_also_when_the_figure_goes_first()
    {
        Set(TREE, GuardianState_TOBESACRIFICED, evolution: 0, ENEMY);
        Show(TREE, ENEMY);
        int told = 0;
        _view.Sacrifice(_ => told++);
        // Adds 10 so that a wrong call stands out: the first sacrifice is still running, and the
        // total must stay at 1.
        _view.Sacrifice(_ => told += 10);
        _rig.Step(4);
        Assert.Equal(1, told);
        _view.Sacrifice(_ => told++);
        // Destroy has to report the end of the running sacrifice itself, as no time passes before
        // the check.
        _view.Destroy();
        Assert.Equal(2, told);
    }

    void Show(string kind, int owner)
    {
        _view.Init(kind, owner, _rig.Get<IGuardianDataProvider>(), _stage.Transform, keepWorldScale: false, useExtendedCameraTargets: true,
            _rig.Get<GuardianGfxManager>(), lookAt: null, Layers.GuardianView, camera: null);
        _view.SetPosition(Vector3.Zero, show: true, overrideAnimation: true);
        _rig.Step(1);
    }

    void Set(string kind, Resp.GuardianState state, int evolution, int owner) => _rig.Get<GuardiansModel>().Update(new()
    {
        id = owner,
        guardianId = kind,
        owner = new() { id = owner, name = "" },
        state = state,
        evolutionLevel = evolution,
        level = 1,
    }, owner == ME);
}
