/*
 * Builds a small stage for pictures of one alliance building: sun, camera, land and the building,
 * on the layer that the camera's culling mask selects. Create returns the wired scene; after that
 * SetCameraData frames the picture, SetData changes the building's state, and IsMoving tells
 * whether that state is one of ongoing work. The camera component stays disabled, so the owner has
 * to ask for each picture. Scenes share one sand mesh, while each has its own land object.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Stages;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Previews;

/// <summary>An alliance building on a piece of land, with the camera that takes its picture. The camera draws only when it is asked to.</summary>
public sealed class AllianceBuildingPreviewScene : Component
{
    /// <summary>
    /// The camera aims at LOOK_HEIGHT above the stage's origin, GROUND is the level of the sand,
    /// and SUN the intensity of the light.
    /// </summary>
    const float LOOK_HEIGHT = 0.62f, GROUND = -0.04f, SUN = 1.7f;

    static readonly Vector3 s_camera = new(-2, 2.7f, -4.9f);
    static readonly EnvironmentParams s_air = new()
    {
        m_skyBottomColor = Color.Hex("#6C8FB0"), m_sunColor = Color.Hex("#FFF0D0"),
        m_ambientColorSky = Color.Hex("#BFD8F0"), m_ambientColor = Color.Hex("#A8B4C4"), m_ambientColorGround = Color.Hex("#B09A70"),
        m_fogStartDistance = 8, m_fogEndDistance = 26, m_fogDensity = 1, m_IBLBrightness = 2.8f,
    };
    /// <summary>
    /// Made by the first scene that needs it and used by later ones, so a scene must not destroy it
    /// along with itself.
    /// </summary>
    static Mesh? s_sand;

    [Authored] public Camera m_camera;
    [Authored] public SceneObject m_terrain;
    [Authored] public TerrainVariant[] m_terrainVariants = [];
    [Authored] public WmAllianceBuilding m_allianceBuilding;

    /// <summary>
    /// Drops the reference on a reset, so that the next scene makes a new mesh.
    /// </summary>
    static AllianceBuildingPreviewScene() => Statics.OnReset(static () => s_sand = null);

    public readonly record struct TerrainVariant(UiTerrainType m_type, SceneObject m_object);

    /// <summary>
    /// Switches the parent of the variants, so the chosen variant is kept while the land is hidden.
    /// </summary>
    public bool ShowTerrain
    {
        get;
        set
        {
            field = value;
            m_terrain.SetActive(value);
        }
    }

    /// <summary>True while something in the picture moves: work on the building, or its fires.</summary>
    public bool IsMoving { get; private set; }

    /// <param name="position">In the world, whatever the parent's place is.</param>
    public static AllianceBuildingPreviewScene Create(SceneObject parent, Vector3 position, AllianceBuildingType type, bool showTerrain)
    {
        var root = new SceneObject("Alliance building", parent);
        // Stays inactive until the parts are added and the fields are set, so that nothing starts
        // on a half-built stage.
        root.SetActive(false);
        root.Add<StageRoot>(r => r.m_position = position);
        var scene = root.Add<AllianceBuildingPreviewScene>();
        scene.m_terrain = new("Terrain", root);
        scene.m_terrainVariants = [new(UiTerrainType.Desert, Desert(scene.m_terrain))];
        scene.m_allianceBuilding = WmEntityCatalogue.AllianceBuilding(root, type).Get<WmAllianceBuilding>()!;
        scene.m_allianceBuilding.SceneObject.SetActive(true);
        scene.m_camera = AddCamera(root);
        // Has to follow the last added part, because it reaches only objects that exist by now.
        // One added later would keep its own layer and could be missing from the picture.
        SetLayer(root);
        scene.ShowTerrain = showTerrain;
        root.SetActive(true);
        return scene;
    }

    public void SetData(AllianceBuildingStateInfo info)
    {
        m_allianceBuilding.SetData(info, calculateLight: false);
        // Worked out anew at each call, so it falls back to false when the state is none of these
        // three.
        IsMoving = WmAllianceBuildingStateCalculator.GetState(info)
            is WmAllianceBuildingState.Constructing or WmAllianceBuildingState.Repairing or WmAllianceBuildingState.Destructing;
        if (ShowTerrain) EnableTerrainType(UiTerrainType.Desert);
    }

    /// <summary>
    /// Shows the variants of this type and hides the rest. Create supplies only Desert, so with its
    /// scenes another type would leave no land visible.
    /// </summary>
    public void EnableTerrainType(UiTerrainType type)
    {
        foreach (var variant in m_terrainVariants) variant.m_object.SetActive(variant.m_type == type);
    }

    /// <param name="centerOffset">(1, 0) moves the building to the left edge of the picture, (0, 1) to the bottom.</param>
    /// <param name="fov">In degrees.</param>
    public void SetCameraData(Vector2 centerOffset, float scale, float fov)
    {
        m_camera.LensShift = centerOffset;
        m_camera.LensScale = scale;
        m_camera.FieldOfView = fov;
    }

    static Camera AddCamera(SceneObject root)
    {
        var sun = new SceneObject("Sun", root);
        sun.Transform.LocalRotation = Maths.LookRotation(new(0.55f, -0.75f, 0.5f));
        var light = sun.Add<Light>(l => (l.Intensity, l.CastShadows) = (SUN, false));
        var o = new SceneObject("Camera", root);
        o.Transform.LocalPosition = s_camera;
        // The direction is target minus camera: (0, 0.62, 0) - (-2, 2.7, -4.9) = (2, -2.08, 4.9),
        // which looks down on the building from one side.
        o.Transform.LocalRotation = Maths.LookRotation(new Vector3(0, LOOK_HEIGHT, 0) - s_camera);
        o.Add<LinearPicture>(p => (p.Glows, p.Exposure) = (false, 0.7f));
        var camera = o.Add<Camera>(c => (c.CullingMask, c.Far) = (Layers.Bit(Layers.GuardianView), 60));
        camera.Enabled = false;
        // Needs the finished camera and light, so it is added after both.
        o.Add<PreviewEnvironmentSettings>(e => (e.m_camera, e.m_light, e.m_params) = (camera, light, s_air));
        return camera;
    }

    static SceneObject Desert(SceneObject terrain)
    {
        if (s_sand.OrNone() == null)
        {
            var ground = new MeshBuilder { Vary = 0.012f };
            ground.Floor((_, _) => Color.Hex("#A8834F"), GROUND, 60, 60, 40);
            s_sand = ground.ToMesh("sand");
        }
        var land = new SceneObject("Desert", terrain);
        land.Add<MeshFilter>().SharedMesh = s_sand;
        land.Add<MeshRenderer>().SharedMaterial = WorldMaterials.Lit;
        return land;
    }

    /// <summary>
    /// Goes down through all descendants, since setting the layer of the root alone would leave the
    /// children on theirs.
    /// </summary>
    static void SetLayer(SceneObject root)
    {
        root.Layer = Layers.GuardianView;
        for (int i = 0; i < root.Transform.ChildCount; i++) SetLayer(root.Transform.Child(i).SceneObject);
    }
}
