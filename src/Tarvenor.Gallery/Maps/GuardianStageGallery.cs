/*
 * Shows up to fifteen guardians at once, each on a stage of its own whose camera draws into one
 * cell of a grid on the canvas. Build walks through Shown, makes the cell and calls Show, which
 * builds the stage, places the figure and aims the camera. Derived scenes replace Shown to choose
 * guardian, look and state, or Stage to choose the surroundings. Texts and bundles are loaded
 * first, since Show loads its assets synchronously.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.CityScene.Stages;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Gallery.Island;
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Gallery.Maps;

/// <summary>All guardians on the stage of their dialog, each as its camera frames it.</summary>
[SceneBuilder("Gallery.GuardianStage")]
class GuardianStageGallery : ISceneBuilder
{
    /// <summary>
    /// Fifteen cells. A sixteenth entry in Shown would land in a fourth row, below the bottom edge
    /// of the canvas.
    /// </summary>
    const int COLUMNS = 5, ROWS = 3;
    /// <summary>
    /// Distance between neighbouring stages along x, which keeps one stage out of the picture of
    /// the next.
    /// </summary>
    const float APART = 400;

    protected virtual IEnumerable<(string Type, int Look, UiGuardianState State)> Shown =>
        GuardianTable.All.Select(guardian => (guardian.Id, FigureAssets.Looks, UiGuardianState.Summoned));

    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        AssetBundleHelper.LoadAllNow();
        var root = b.Object("Root");
        var canvas = b.ScreenCanvas();
        foreach (var (i, (type, look, state)) in Shown.Index())
        {
            var cell = canvas.Box(type);
            (cell.Rect!.AnchorMin, cell.Rect.AnchorMax) =
                (new(i % COLUMNS / (float)COLUMNS, 1 - (i / COLUMNS + 1) / (float)ROWS),
                 new((i % COLUMNS + 1) / (float)COLUMNS, 1 - i / COLUMNS / (float)ROWS));
            Show(root, cell.Add<RawImage>(), new(i * APART, 0, 0), type, look, state);
        }
        yield return 1;
    }

    protected virtual GuardianStage Stage(SceneObject root, Vector3 position) => StageBuilder.Temple(root, position);

    void Show(SceneObject root, RawImage picture, Vector3 position, string type, int look, UiGuardianState state)
    {
        var stage = Stage(root, position);
        stage.Camera.SceneObject.Add<ScreenPicture>(p => p.Image = picture);
        // The record for this state names the animator and the material, so the same figure prefab
        // serves all states.
        var record = GameAssetDatabaseManager.GetGuardian(type)!.GetState(state)!;
        var figure = Life.Clone(Load<SceneObject>(FigureAssets.Guardian(type, look)), stage.Slot);
        figure.Transform.LocalAngles = new(0, GuardianFraming.TURN, 0);
        figure.Get<Animator>()!.Controller = Load<AnimatorController>(record.AnimatorLocation.AssetPath);
        figure.GetInChildren<SkinnedRenderer>(inactive: true)!.SharedMaterial = Load<Material>(record.MaterialLocation.AssetPath);
        // Ring and light take the colour stored on the figure. The glow component is then switched
        // off, and the colours stay as set here.
        stage.Glow.m_ring.Tint = stage.Glow.m_light.Color = figure.Get<GuardianGlow>()!.m_color;
        stage.Glow.Enabled = false;
        // Done after cloning, so that the whole figure is in place when its layers are set.
        SetLayer(figure);

        var target = figure.Get<GuardianCameraTarget>()!;
        var framing = target.m_extendedSettings[(int)GuardianCameraTargetType.GuardianInfo];
        var camera = stage.Camera.Transform;
        camera.LocalPosition = framing.m_cameraPosition;
        // Looks from the camera to the target plus its offset, all in local coordinates. With the
        // target at height 2, an offset of 1 and the camera at height 3, the view is level. LookAt
        // is switched off below, which leaves this rotation in charge.
        camera.LocalRotation = Maths.LookRotation(target.Target.LocalPosition + framing.m_targetOffset - framing.m_cameraPosition);
        stage.LookAt.Enabled = false;
    }

    static T Load<T>(string path) where T : EngineObject => AssetLoader.Instance.LoadAssetSync<T>(path, FigureAssets.Bundle)!;

    /// <summary>
    /// A layer holds for one object and not for its children, so the whole tree is walked.
    /// </summary>
    static void SetLayer(SceneObject part)
    {
        part.Layer = Layers.GuardianView;
        for (int i = 0; i < part.Transform.ChildCount; i++) SetLayer(part.Transform.Child(i).SceneObject);
    }

    /// <summary>Three guardians in each of their states.</summary>
    [SceneBuilder("Gallery.GuardianStage.States")]
    sealed class States : GuardianStageGallery
    {
        static readonly string[] s_types = ["MONSTER_ASSASSIN_FELINE", "MONSTER_SIEGE_MONKEY", "MONSTER_HEALER_PHOENIX"];
        /// <summary>Released guardians look like summoned ones.</summary>
        static readonly UiGuardianState[] s_states =
            [UiGuardianState.NotSummoned, UiGuardianState.Summoned, UiGuardianState.Captured, UiGuardianState.ToBeSacrificed, UiGuardianState.Sacrificed];

        /// <summary>
        /// The states change fastest, and there are as many as COLUMNS, so each guardian fills
        /// exactly one row. Another state would break this order.
        /// </summary>
        protected override IEnumerable<(string Type, int Look, UiGuardianState State)> Shown =>
            from type in s_types from state in s_states select (type, 2, state);
    }

    /// <summary>The first two looks of each guardian, in the cage.</summary>
    [SceneBuilder("Gallery.GuardianStage.Cage")]
    sealed class Cage : GuardianStageGallery
    {
        /// <summary>
        /// The looks alternate along the table, 1, 2, 1, 2, so each guardian appears once, in one
        /// of the two.
        /// </summary>
        protected override IEnumerable<(string Type, int Look, UiGuardianState State)> Shown =>
            GuardianTable.All.Select((guardian, i) => (guardian.Id, i % 2 + 1, UiGuardianState.Summoned));

        protected override GuardianStage Stage(SceneObject root, Vector3 position) => StageBuilder.Cage(root, position);
    }
}
