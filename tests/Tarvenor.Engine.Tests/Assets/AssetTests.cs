/*
 * Writes a small bundle and a manifest to disk and loads them through the same calls as the game.
 * The constructor makes the files, the index and the manifest; Open then starts a request, steps
 * the rig once and returns the bundle. The index names one file that is never written, for the
 * test of unreadable assets. Some tests change or delete files between two loads to find out what
 * is kept in memory.
 */
namespace Tarvenor.Engine.Tests.Assets;

public sealed class AssetTests : RigTest
{
    /// <summary>
    /// The space and the umlauts make sure that escaped paths are decoded properly; Open escapes
    /// the whole path.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("bundles with ümläut ").FullName;

    public AssetTests()
    {
        // This assembly contains PriceList and House, which the index below refers to by type name
        // and by path pattern.
        Rig.With(typeof(AssetTests).Assembly);
        string bundle = Path.Combine(_folder, "things");
        Directory.CreateDirectory(bundle);
        // Starts with a byte order mark, which must not appear in the loaded text.
        File.WriteAllText(Path.Combine(bundle, "a.txt"), "\uFEFFhello");
        // The red of pixel i is 4 * i, so a colour tells which pixel it came from.
        File.WriteAllBytes(AtlasFile, new Picture(4, 2, [.. Enumerable.Range(0, 8).Select(i => new Color32((byte)(4 * i), 1, 2))]).EncodePng());
        File.WriteAllBytes(Path.Combine(bundle, "prices.json"), DataAsset.Write(new PriceList { Prices = { ["farm"] = 12 } }));
        File.WriteAllBytes(Path.Combine(bundle, "hut.mesh"), MeshFile.Write(Hut()));
        new AssetIndex([
            new("Assets/Hut.mesh", AssetType.Mesh, "hut.mesh"),
            new("Assets/Texts/A.txt", AssetType.Text, "a.txt"),
            AssetEntry.With("Assets/Prices.asset", AssetType.Data, "prices.json", new DataSettings(nameof(PriceList))),
            AssetEntry.With("Assets/Houses/Farm", AssetType.Template, null, new HouseSettings(3)),
            AssetEntry.With("atlas", AssetType.Texture, "atlas.png", new TextureSettings { Repeat = true }),
            AssetEntry.With("Assets/Icons/Reed", AssetType.Sprite, "atlas.png", new SpriteSettings { Area = new(1, 0, 2, 1), Border = new(1, 0, 0, 0) }),
            new("Assets/Broken.txt", AssetType.Text, "missing.txt"),
        ]).Save(bundle);
        new ManifestFile([new("things", 7, 100, ["base"]), new("base", 8, 10, [])]).Save(_folder);
    }

    /// <summary>
    /// The folder goes first, then the rig of the base class.
    /// </summary>
    public override void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    string AtlasFile => Path.Combine(_folder, "things", "atlas.png");

    /// <summary>
    /// Checks on the way that a request is never done at once but is done after one step, and that
    /// it reports a size.
    /// </summary>
    AssetBundle Open(string name = "things")
    {
        var request = AssetBundle.Open(Uri.EscapeDataString(Path.Combine(_folder, name)));
        Assert.False(request.IsDone);
        Rig.Step();
        Assert.Null(request.Error);
        Assert.True(request.SizeInBytes > 0);
        return request.Bundle!;
    }

    [Fact]
    public void Assets_are_found_whatever_their_case_and_slashes()
    {
        var bundle = Open();
        // Case and the direction of slashes do not matter, and different spellings lead to the
        // same object. A wrong type or an unknown path gives null instead of an exception.
        Assert.Equal("hello", bundle.Load<TextAsset>("assets\\texts\\a.TXT")!.Text);
        Assert.Same(bundle.Load<TextAsset>("Assets/Texts/A.txt"), bundle.Load<TextAsset>("assets/texts/a.txt"));
        Assert.Null(bundle.Load<PriceList>("assets/texts/a.txt"));
        Assert.Null(bundle.Load<TextAsset>("nowhere"));
        Assert.Equal(12, Assert.Single(bundle.LoadAll<PriceList>()).Prices["farm"]);
    }

    [Fact]
    public void Sprites_of_one_file_share_its_texture()
    {
        var bundle = Open();
        var sprite = bundle.Load<Sprite>("assets/icons/reed")!;
        Assert.Same(bundle.Load<Texture>("atlas"), sprite.Texture);
        Assert.Equal(TextureWrap.Repeat, sprite.Texture.Wrap);
        // The area starts at x 1 of 4, is 2 wide and covers the upper of two rows. That gives 1/4
        // and 2/4 across, and a lower edge of 1 - 1/2 = 0.5.
        Assert.Equal(new Rect(0.25f, 0.5f, 0.5f, 0.5f), sprite.OuterUv);       // positions in files start at the top, those in textures at the bottom
        Assert.Equal(20, sprite.Texture.Pixels[5].R);
        Assert.Equal(1, sprite.Border.Left);
        Assert.Single(bundle.LoadAll<Sprite>());
    }

    [Fact]
    public void File_of_a_texture_that_is_there_is_not_read_again_for_the_next_sprite()
    {
        var bundle = Open();
        var texture = bundle.Load<Texture>("atlas");
        // With the file gone, the sprite can only succeed by using the texture that is already
        // loaded.
        File.Delete(AtlasFile);
        var request = bundle.LoadAsync<Sprite>("assets/icons/reed");
        Rig.Step();
        Assert.Null(request.Error);
        Assert.Same(texture, ((Sprite)request.Asset!).Texture);
    }

    [Fact]
    public void Picture_that_could_not_be_read_is_tried_again()
    {
        var bundle = Open();
        byte[] sound = File.ReadAllBytes(AtlasFile);
        // Ten bytes are too few for a picture. The failure must not be remembered, or the second
        // request would fail although the file is whole again.
        File.WriteAllBytes(AtlasFile, sound[..10]);
        var first = bundle.LoadAsync<Texture>("atlas");
        Rig.Step();
        Assert.NotNull(first.Error);

        File.WriteAllBytes(AtlasFile, sound);
        var second = bundle.LoadAsync<Texture>("atlas");
        Rig.Step();
        Assert.NotNull(second.Asset);
    }

    [Fact]
    public void Mesh_comes_back_as_it_was_made()
    {
        Mesh made = Hut(), read = Open().Load<Mesh>("assets/hut.mesh")!;
        Assert.Equal(made.Bounds, read.Bounds);
        Assert.Equal(made.Vertices, read.Vertices);
        Assert.Equal(made.Colors, read.Colors);
        Assert.Equal(2, read.SubMeshCount);
        Assert.Equal(made.Triangles(1), read.Triangles(1));
        // ThrowsAny, because the type of the exception for a cut mesh is left open.
        Assert.ThrowsAny<Exception>(() => MeshFile.Read(MeshFile.Write(made).AsSpan(0, 100)));
    }

    static Mesh Hut()
    {
        var b = new MeshBuilder();
        b.Box(Color.White, 0, 0, 0, 3, 2, 3, taper: 0.8f);
        var mesh = b.ToMesh("hut");
        // Adds a second submesh, so that the test covers more than one list of triangles.
        mesh.SetTriangles([2, 1, 0], 1);
        return mesh;
    }

    [Fact]
    public void Template_wakes_only_in_its_copies()
    {
        // The template itself stays inactive and logs nothing; its copy wakes. The copy has the
        // three rooms of the entry's settings, and its name in the log is the last part of the
        // asset's path, not the builder's "house".
        var template = Open().Load<SceneObject>("assets/houses/farm")!;
        Assert.False(template.ActiveInHierarchy);
        Logged("");
        Assert.Equal(3, Life.Clone(template).Transform.ChildCount);
        Logged("wake:Farm on:Farm");
    }

    [Fact]
    public void Asynchronous_load_never_ends_in_its_own_frame()
    {
        var request = Open().LoadAsync<TextAsset>("assets/texts/a.txt");
        Assert.False(request.IsDone);
        Rig.Step();
        Assert.Equal("hello", ((TextAsset)request.Asset!).Text);
    }

    [Fact]
    public void Unloaded_with_its_objects_they_count_as_missing()
    {
        var bundle = Open();
        var text = bundle.Load<TextAsset>("assets/texts/a.txt");
        // The variable still refers to the object, so Exists has to tell that it was unloaded.
        bundle.Unload(withObjects: true);
        Assert.False(text.Exists());
    }

    [Fact]
    public void Manifest_tells_needs()
    {
        // The manifest is opened like a bundle, under a fixed name. The dependencies of "things"
        // do not include "things" itself.
        var manifest = Assert.Single(Open("StreamingAssets").LoadAll<BundleManifest>());
        Assert.Equal(["things", "base"], manifest.All);
        Assert.Equal(["base"], manifest.AllDependencies("things"));
        Assert.Equal((UInt128)7, manifest.HashOf("things"));
    }

    /// <summary>
    /// A web address and a missing folder both end as a finished request with an error after one
    /// step, without an exception.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/things")]
    [InlineData("/nowhere/at/all")]
    public void What_cannot_be_opened_ends_with_an_error(string url)
    {
        var request = AssetBundle.Open(url);
        Rig.Step();
        Assert.True(request.IsDone);
        Assert.NotNull(request.Error);
        Assert.Null(request.Bundle);
    }

    [Fact]
    public void Unreadable_asset_is_missing_and_reported()
    {
        Assert.Null(Open().Load<TextAsset>("assets/broken.txt"));
        Assert.Single(Rig.Errors);
        // The error was expected, so it is taken off the rig's list.
        Rig.Errors.Clear();
    }

    public sealed class PriceList : DataAsset
    {
        public Dictionary<string, int> Prices = [];
    }

    public sealed record HouseSettings(int Rooms)
    {
        /// <summary>
        /// One room unless the settings say otherwise; the entry of the farm says three.
        /// </summary>
        public HouseSettings() : this(1) { }
    }

    /// <summary>
    /// Serves each path that fits the pattern. Only the root gets a Probe, so a copy logs one wake
    /// however many rooms it has.
    /// </summary>
    [Template("Assets/Houses/*")]
    sealed class House : ITemplateBuilder
    {
        public SceneObject Build(TemplateBuild b)
        {
            var house = b.Object("house");
            house.Add<Probe>();
            for (int i = 0; i < b.Settings<HouseSettings>().Rooms; i++) b.Object("room", house);
            return house;
        }
    }
}
