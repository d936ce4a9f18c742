using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;
using Tarvenor.CityScene.Guardians;
using Tarvenor.CityScene.Shields;
using Tarvenor.CityScene.Visitors;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Rules;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;

namespace Tarvenor.CityScene;

/// <summary>The player's own city: an island in the river with a place for every building.</summary>
/// <param name="side">The side from which it is first seen, in degrees clockwise from the palace.</param>
/// <param name="burns">Whether the sample city of a scene that is opened alone burns.</param>
/// <param name="isNew">Whether that sample city is new, with most of its slots empty.</param>
[SceneBuilder("city")]
class CitySceneBuilder(float side, bool burns = false, bool isNew = false) : ISceneBuilder
{
    const float Water = -4.56f;

    /// <summary>Starts with a view of the front, slightly from one side.</summary>
    public CitySceneBuilder() : this(10) { }

    public IEnumerable<float> Build(SceneBuild b)
    {
        var root = b.Object("Root");
        root.Add<SceneUnloadedDispatcher>(d => d.m_sceneName = GameConfig.Scene.Orbit);
        new Surroundings(root).Build();
        yield return 0.6f;
        var signs = BuildingSigns.Build(root);
        var slots = CitySlots.All.Select(slot => Slot(b, root, slot, signs)).ToArray();
        ParadeGround(b, root);
        root.Add<MovedBuildingHalo>();
        if (Context.Root != null) AddPlayerViews(b, root, slots);
        root.Add<ExampleCity>(e =>
        {
            e.m_slots = slots;
            e.m_burns = burns;
            e.m_isNew = isNew;
        });
        Look(b, root);
        yield return 1;
    }

    static Building Slot(SceneBuild b, SceneObject root, CitySlots.Slot slot, BuildingFeedbackData signs)
    {
        var o = Place(b, root, $"Slot {slot.Id}", slot);
        var boxes = TapBoxes.AddTo(o);
        return o.Add<Building>(p =>
        {
            p.m_slotId = slot.Id;
            p.m_templeSide = SideOf(slot.Angle);
            p.m_ruin = slot.Ring == CityRing.Inner ? null : Ruin(b, o, slot.Id);
            p.m_buildingFeedbackData = signs;
            p.m_tapBoxes = boxes;
            p.m_flagPos = new(-8.3f, 0.4f, 8.3f);
            p.m_overlayPos = new(0, 18, 0);
            p.m_lockedPos = new(0, 10, 6);
            p.m_buildingCameraTransform = CloseUp(slot, height: 8.5f);
        });
    }

    /// <summary>Adds the remains of older buildings, which are shown while the slot is empty. Slots of the inner ring never are.</summary>
    static SceneObject Ruin(SceneBuild b, SceneObject place, int slotId)
    {
        var ruin = b.Object("Ruin", place);
        ruin.SetActive(false);
        ruin.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/city/ruin{slotId % CitySlots.RuinModels + 1}"));
        ruin.Add<MeshRenderer>(r => r.SharedMaterial = WorldMaterials.Lit);
        return ruin;
    }

    /// <summary>Adds views that depend on the player's data. A city that is opened alone has none.</summary>
    static void AddPlayerViews(SceneBuild b, SceneObject root, Building[] slots)
    {
        ShieldBuilder.Build(root, slots.First(slot => slot.m_slotId == (int)Shr.BuildingType.BuildingType_OBELISK).Transform.LocalPosition);
        b.Object("Visitors", root).Add<UiMysteryChestShipController>();
        PitBuilder.Build(slots.First(slot => slot.m_slotId == (int)Shr.BuildingType.BuildingType_PIT));
    }

    static void ParadeGround(SceneBuild b, SceneObject root)
    {
        var o = Place(b, root, "Parade ground", CitySlots.ParadeGround);
        o.Add<BoxCollider>(c => (c.Center, c.Size) = (new(0, 1, 0), new(20, 2, 20)));
        o.Add<CityPointOfInterest>(p => p.m_buildingCameraTransform = CloseUp(CitySlots.ParadeGround, height: 4));
    }

    /// <summary>Creates an object on the slot, with its front facing away from the centre.</summary>
    static SceneObject Place(SceneBuild b, SceneObject root, string name, CitySlots.Slot slot)
    {
        var o = b.Object(name, root);
        o.Transform.LocalPosition = Ground.Polar(slot.Angle, slot.Radius, slot.Height);
        o.Transform.LocalAngles = new(0, slot.Angle, 0);
        return o;
    }

    /// <summary>Assigns each quarter of the circle to one side.</summary>
    static UiBuildingType SideOf(float angle) => ((int)(angle + 45) / 90 % 4) switch
    {
        0 => UiBuildingType.Palace,
        1 => UiBuildingType.TempleOfWar,
        2 => UiBuildingType.TempleOfProtection,
        _ => UiBuildingType.TempleOfWealth,
    };

    /// <param name="height">The height above the ground at which the camera looks.</param>
    static BuildingCameraTransform CloseUp(CitySlots.Slot slot, float height)
    {
        var aim = Ground.Polar(slot.Angle, slot.Radius, slot.Height + height);
        var from = aim + Ground.Polar(slot.Angle - 24, 64, 19);
        return new() { m_position = from, m_rotation = Maths.LookRotation(aim - from), m_fieldOfView = 30 };
    }

    void Look(SceneBuild b, SceneObject root)
    {
        var camera = b.Object("Camera", root);
        camera.Tag = "MainCamera";
        camera.Add<Camera>(c =>
        {
            c.CullingMask = ~(Layers.Bit(Layers.Ui) | Layers.Bit(Layers.GuardianView));
            c.Near = 4;
            c.Far = 2500;
            c.FieldOfView = 42;
        });
        camera.Add<CameraOrbital>(o =>
        {
            o.DistanceFromCamTarget = 215;
            o.CameraPitch = 2.5f;
            o.m_angleYAxis = side + 180;
            o.Elevation = o.MinElevation = o.MaxElevation = 18;
        });
        camera.Add<CameraInputVexel>();
        camera.Add<OrbitalCameraInputHandler>();
        var lookAt = camera.Add<CameraLookAt>();
        camera.Add<CameraZoomToBuilding>(z => z.m_cameraLookAt = lookAt);
        AddLight(b, camera, root);
        root.Ambience(GameTrack.River);
        root.CityMusic(camera.Get<CameraOrbital>()!);
    }

    /// <summary>The hooks run in the order in which the components are added. The mirror comes last, because it already renders.</summary>
    static void AddLight(SceneBuild b, SceneObject camera, SceneObject root)
    {
        var sun = b.Object("Sun", root).Add<Light>(l => l.SoftShadows = true);
        sun.SceneObject.Add<TvLightSettings>(s => s.m_light = sun);
        var sides = root.Add<OrbitModel>(o => o.m_orbitalPiePieces = CitySides.Pieces);
        var picture = camera.Add<LinearPicture>(p => p.HaloColor = Theme.Turquoise400);
        camera.Add<OrbitalEnvironment>(e =>
        {
            e.m_sceneCamera = camera.Get<Camera>()!;
            e.m_orbitModel = sides;
            e.m_sun = sun;
            e.m_burningCityParams = CitySides.Burning;
            e.m_burningTransitionDuration = 20;
        });
        camera.Add<OrbitalShadowDistance>();
        camera.Add<CityLight>(l =>
        {
            l.m_orbitModel = sides;
            l.m_moods = CitySides.Lights;
            l.m_sun = sun;
            l.m_picture = picture;
        });
        camera.Add<CityDetail>(d => d.m_citizens = Citizens.Build(root));
        camera.Add<WaterMirror>(w => w.WaterHeight = Water);
    }
}
