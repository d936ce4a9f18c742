using Tarvenor.CityScene.Environment;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Rules;

namespace Tarvenor.CityScene;

/// The player's own city: an island in the river with a place for every building.
[SceneBuilder("city")]
sealed class CitySceneBuilder : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        var root = b.Object("Root");
        root.Add<SceneUnloadedDispatcher>(d => d.m_sceneName = GameConfig.Scene.Orbit);
        var lit = new Material(Shader.Find("World/Lit")) { Name = "world" };
        new Surroundings(root, lit).Build();
        yield return 0.5f;
        var types = Enum.GetValues<UiBuildingType>().Skip(1).ToArray();
        foreach (var slot in CitySlots.All)
        {
            var o = b.Object($"Slot {slot.Id}", root);
            o.Transform.LocalPosition = Ground.Polar(slot.Angle, slot.Radius, slot.Height);
            o.Transform.LocalAngles = new(0, slot.Angle, 0);
            o.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/buildings/{types[slot.Id % types.Length]}{1 + slot.Id % 3}"));
            o.Add<MeshRenderer>(r => r.SharedMaterial = lit);
        }
        Look(b, root);
        yield return 1;
    }

    static void Look(SceneBuild b, SceneObject root)
    {
        var pivot = b.Object("Pivot", root);
        pivot.Transform.LocalAngles = new(0, 10, 0);
        var sun = b.Object("Sun", pivot);
        sun.Transform.LocalRotation = Maths.LookRotation(-Ground.Polar(40, MathF.Cos(0.77f), MathF.Sin(0.77f)));
        sun.Add<Light>(l => (l.Color, l.Intensity, l.SoftShadows) = (Color.Hex("#FFE0B0"), 2.3f, true));
        var camera = b.Object("Camera", pivot);
        camera.Tag = "MainCamera";
        float up = 18 * Maths.DegreesToRadians, far = 215 * MathF.Sqrt(1 + MathF.Sin(up) * MathF.Sin(up)), pitch = 15.5f * Maths.DegreesToRadians;
        camera.Transform.LocalPosition = new(0, MathF.Sin(up) * far + 0.96f, MathF.Cos(up) * far);
        camera.Transform.LocalRotation = Maths.LookRotation(-new Vector3(0, MathF.Sin(pitch), MathF.Cos(pitch)));
        camera.Add<Camera>(c => (c.CullingMask, c.Near, c.Far, c.FieldOfView) = (~Layers.Bit(Layers.Ui), 4, 2500, 42));
        camera.Add<Gallery.Island.NoonLight>();
        camera.Add<WaterMirror>(w => w.WaterHeight = -4.56f);
        camera.Add<LinearPicture>();
    }
}
