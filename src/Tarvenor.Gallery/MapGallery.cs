/*
 * Builds a piece of the world map from the data in Bank: land, water, the sea around it and
 * scattered trees, then a sun and a camera. Build sets the map size for the shaders first, makes
 * the land and yields once before the rest is added. Add turns a mesh and a material into a scene
 * object, Plane makes the flat meshes for water and sea, and Plant sows the trees with the one
 * shared material in _lit.
 */
using Tarvenor.Gallery.Shore;

namespace Tarvenor.Gallery;

/// <summary>Ground, water, sea and trees of the world map, lit in the colours of the display.</summary>
[SceneBuilder("Gallery.Map")]
sealed class MapGallery : ISceneBuilder
{
    /// <summary>
    /// One material for all trees; their differences in colour are in the renderer's tint.
    /// </summary>
    readonly Material _lit = new(Shader.Find("World/Lit"));

    public IEnumerable<float> Build(SceneBuild b)
    {
        // Set globally rather than on one material, so each shader that reads it gets the same
        // size.
        Shader.SetGlobal(Shader.Id("_MapSize"), Bank.Size);
        var ground = new Material(Shader.Find("World/Terrain"));
        ground.Set(Shader.Id("_SplatMap"), Bank.Paint());
        Add(b, "Land", Bank.Land(), default, ground);
        yield return 0.5f;

        var water = new Material(Shader.Find("World/Water"));
        water.Set(Shader.Id("_DepthTex"), Bank.Depth());
        Add(b, "Water", Plane(Bank.Size), new(0, Bank.WaterHeight, 0), water);
        // Plane starts at a corner, so the shift by -100 centres the 200 wide sea on the origin.
        // It lies 0.6 below the water, which keeps the two surfaces from coinciding where they
        // overlap.
        Add(b, "Sea", Plane(200), new(-100, Bank.WaterHeight - 0.6f, -100), new(Shader.Find("World/Sea")));
        Plant(b);

        var sun = b.Object("Sun");
        sun.Transform.LocalRotation = Maths.LookRotation(new(0.50f, -0.82f, 0.46f));
        sun.Add<Light>(l =>
        {
            l.Color = Color.Hex("#FFF6E0");
            l.Intensity = 0.6f;
            l.ShadowStrength = 0.78f;
        });
        var camera = b.Object("Camera");
        // The camera is 9.9 above and 9.9 behind the point (14, 1, 13). At a pitch of 45 degrees
        // it therefore looks straight at that point from about 14 units away, well between Near
        // and Far. Change both offsets together to keep the point in the middle.
        camera.Transform.LocalPosition = new(14, 1 + 9.9f, 13 - 9.9f);
        camera.Transform.LocalAngles = new(45, 0, 0);
        camera.Add<Camera>(c =>
        {
            c.FieldOfView = 40;
            c.Near = 1;
            c.Far = 80;
            c.Background = Color.Hex("#DDF0E2");
        });
        camera.Add<GreenLight>();
        yield return 1;
    }

    /// <summary>The colour of treetops is a tint of their renderer, so that all trees are drawn together.</summary>
    void Plant(SceneBuild b)
    {
        var tree = new MeshBuilder(3);
        tree.Lathe(Color.Hex("#7C5B3A"), 0, 0, 0, 5, (0.06f, 0), (0.05f, 0.3f));
        tree.Ball(new(Color.Hex("#4FA03A"), Surface.Owned), new(0, 0.55f, 0), new(0.34f, 0.36f, 0.34f));
        tree.Ball(new(Color.Hex("#4FA03A"), Surface.Owned), new(0.3f, 0.35f, 0.1f), new(0.2f, 0.22f, 0.2f));
        // The fixed seed gives the same trees on each run, so pictures of the scene can be
        // compared.
        var (mesh, random) = (tree.ToMesh("tree"), new Rng(5));
        for (int i = 0; i < 400; i++)
        {
            // All three numbers are drawn before the place is tested, so a rejected place uses up
            // the same draws. Another draw here would move all later trees.
            float x = random.Range(0, (float)Bank.Size), z = random.Range(0, (float)Bank.Size), hue = random.Next();
            // A tree needs noise of at least 0.6, which makes groves, and ground at exactly 1 or
            // 1.5, which keeps trees off slopes and other levels. So 400 is the number of tries,
            // not of trees.
            if (Noise.At(x * 0.3f, z * 0.3f) < 0.6f || Bank.Height(x, z) is not (1 or 1.5f)) continue;
            var o = Add(b, "Tree", mesh, new(x, Bank.Height(x, z), z), _lit);
            o.Transform.LocalScale = new(random.Range(1.2f, 1.7f));
            o.Get<MeshRenderer>()!.Tint = Color.Lerp(new(0.82f, 0.95f, 1), new(1, 1, 0.75f), hue);
        }
    }

    static SceneObject Add(SceneBuild b, string name, Mesh mesh, Vector3 at, Material material)
    {
        var o = b.Object(name);
        o.Transform.LocalPosition = at;
        o.Add<MeshFilter>(f => f.SharedMesh = mesh);
        o.Add<MeshRenderer>(r => r.SharedMaterial = material);
        return o;
    }

    /// <summary>
    /// The corners run from 0 to size along x and z at height 0, so the position of the object is a
    /// corner of the plane and not its middle.
    /// </summary>
    static Mesh Plane(float size)
    {
        var b = new MeshBuilder();
        b.Face(Color.White, new(0, -1, 0), default, new(0, 0, size), new(size, 0, size), new(size, 0, 0));
        return b.ToMesh("plane");
    }
}
