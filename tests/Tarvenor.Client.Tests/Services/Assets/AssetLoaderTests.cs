/*
 * Checks the asset loader, its asynchronous wrappers and the scene loading that shares its turn,
 * using small bundles in a content folder. In the fixture house needs stone and wood, and a text
 * asset contains its own path. Requests are made first and progress as the rig steps, so the tests
 * ask, step and then compare the order in which the listeners wrote to _log. Requests made before
 * Initialize wait until the list of bundles is there.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.Client.Tests.Services.Assets;

public sealed class AssetLoaderTests : BundleFixture
{
    readonly List<string> _log = [];

    /// <summary>
    /// An asset that cannot be loaded is logged with nothing after the colon. Lower priorities come
    /// first, so the default puts a request last.
    /// </summary>
    void Ask(string path, string bundle, int priority = int.MaxValue) =>
        Loader.LoadAsset<TextAsset>(path, bundle, a => _log.Add($"{a.Name}: {(a.Asset as TextAsset)?.Text}"), priority);

    [Fact]
    public void Bundles_come_one_after_another_and_what_they_need_comes_first()
    {
        // Capital letters in a bundle's name do not matter: the listener is told "house".
        Loader.LoadAssetBundle("House", listener: b => _log.Add(b.Name));         // before the list of bundles has been loaded
        Loader.Initialize();
        Rig.Step(2);
        Loader.LoadAssetBundle("house", listener: b => _log.Add("again " + b.Name));
        // Stone and wood are asked for after house but told before it, because house cannot be
        // completed without them.
        Loader.LoadAssetBundle("stone", listener: b => _log.Add(b.Name));
        Loader.LoadAssetBundle("wood", listener: b => _log.Add(b.Name));
        Rig.Step(5);
        Assert.Equal(["stone", "wood", "house", "again house"], _log);
        // The bundle is already loaded, so the listener runs during the call, without a step.
        Loader.LoadAssetBundle("house", listener: b => _log.Add("at once"));
        Assert.Equal("at once", _log[^1]);
    }

    [Fact]
    public void Assets_wait_for_their_bundles_and_the_urgent_ones_come_first()
    {
        Ask("wood/b.txt", "wood", 5);
        // Asked for second, but first by priority. Case, backslash and trailing blank are
        // normalised, so it is told as "wood/a.txt".
        Ask("WOOD\\a.txt ", "wood", 1);
        // The bundle does not contain this asset. The listener is called all the same, so nobody
        // waits in vain.
        Ask("wood/none.txt", "wood", 9);
        Loader.Initialize();
        Rig.Step(6);
        Assert.Equal(["wood/a.txt: wood/a.txt", "wood/b.txt: wood/b.txt", "wood/none.txt: "], _log);
        Assert.Equal("wood/b.txt", Loader.LoadAssetSync<TextAsset>("wood/b.txt", "wood")!.Text);
    }

    [Fact]
    public void A_bundle_that_cannot_be_read_holds_up_nobody_and_is_tried_again()
    {
        Ask("broken/a.txt", "broken");
        Ask("wood/a.txt", "wood");
        Loader.Initialize();
        Rig.Step(6);
        // Sorted, because the order of the two results does not matter here.
        Assert.Equal(["broken/a.txt: ", "wood/a.txt: wood/a.txt"], _log.Order());
        Assert.False(Loader.IsAssetBundleLoaded("broken"));

        // A readable file now takes the place of the broken one. The failure was not remembered,
        // so a new request reads the bundle again.
        Write("broken", "broken/a.txt");
        Ask("broken/a.txt", "broken");
        Rig.Step(5);
        Assert.Equal("broken/a.txt: broken/a.txt", _log[^1]);
    }

    [Fact]
    public void What_nobody_holds_may_go_and_comes_back_when_it_is_wanted()
    {
        Loader.Initialize();
        Ask("wood/a.txt", "wood");
        Rig.Step(5);
        var held = Loader.LoadAssetSync<TextAsset>("wood/a.txt", "wood");
        // The variable held still refers to the asset, so the purge must spare it and the next
        // call returns the same object.
        Loader.PurgeUnreferencedAssets();
        Assert.Same(held, Loader.LoadAssetSync<TextAsset>("wood/a.txt", "wood"));
        // Unloading the whole bundle destroys its assets even if someone holds them. The
        // synchronous call then returns null instead of loading the bundle again.
        Assert.True(Loader.UnloadAssetBundle("wood"));
        Assert.False(held.Exists());
        Assert.Null(Loader.LoadAssetSync<TextAsset>("wood/a.txt", "wood"));
    }

    [Fact]
    public void Bundles_and_scenes_wait_for_each_other()
    {
        Loader.Initialize();
        Rig.Step(2);
        var runner = new SceneObject("runner").Add<Runner>();
        var bundle = Loader.LoadAssetBundle("wood");
        Rig.Step();                                                                                     // loading has started
        // Wood is being read at this moment, so the scene has to wait for it. Stone, asked for
        // after the scene, has to wait for the scene in turn.
        var first = runner.StartCoroutine(SceneManagerEx.LoadSceneAsync("empty", LoadMode.Additive));
        var late = Loader.LoadAssetBundle("stone");
        Assert.Null(Scenes.Find("empty"));
        Rig.StepUntil(() => !first.IsRunning);
        // When the scene is there, wood must be finished and stone must not be; a few more steps
        // then complete stone.
        Assert.True(bundle.IsDone);
        Assert.False(late.IsDone);
        Rig.Step(3);
        Assert.True(late.IsDone);
    }

    [Fact]
    public void A_stopped_scene_load_gives_way_to_the_others()
    {
        var runner = new SceneObject("runner").Add<Runner>();
        runner.StartCoroutine(SceneManagerEx.LoadSceneAsync("empty", LoadMode.Additive));
        Assert.True(SceneManagerEx.IsSceneLoading);
        // The stopped coroutine has to release its claim, or bundles and scenes that wait for it
        // would never get their turn.
        runner.StopAllCoroutines();
        Assert.False(SceneManagerEx.IsSceneLoading);
    }

    [Fact]
    public void All_bundles_are_there_when_a_scene_is_switched()
    {
        Rig.Errors.Clear();
        var progress = new List<float>();
        var told = new List<string>();
        // Nothing has initialised the loader here, so the routine has to obtain the list of
        // bundles as well as the bundles.
        var routine = new SceneObject("runner").Add<Runner>().StartCoroutine(AssetBundleHelper.OnSwitchSceneCommandExecuteAsync(progress.Add, told.Add));
        Rig.StepUntil(() => !routine.IsRunning);
        Assert.Equal([0.25f, 0.5f, 0.75f, 1], progress);
        Assert.True(Loader.IsAssetBundleLoaded("house"));
        Assert.Contains("house", told);
    }

    [Fact]
    public void An_object_that_is_not_wanted_any_more_is_never_left_behind()
    {
        var wanted = new AsyncScenode(new("wood/a.txt", "wood")) { ToBeDeleted = true };               // a text asset instead of a template
        bool told = false;
        wanted.WhenLoaded(_ => told = true);
        Loader.Initialize();
        Rig.Step(6);
        // The listener is told although the object is no longer wanted, so code that waits for it
        // can go on; no asset is kept.
        Assert.True(told);
        Assert.Equal((null, false), (wanted.Asset, wanted.IsLoaded));
    }

    [Fact]
    public void A_bundle_that_is_wanted_early_and_needed_by_another_is_read_once()
    {
        foreach (string name in (string[])["house", "wood"]) Loader.LoadAssetBundle(name, listener: b => _log.Add(b.Name));
        // When the list arrives, the pending requests are written down first: stone, wood and
        // house. Wood is there once although it was asked for and is needed by house. The two
        // listeners then add "wood" and "house".
        Loader.Initialize(manifest => _log.AddRange(Loader.PendingAssetBundleRequests.Select(r => r.Name)));
        Rig.Step(8);
        Assert.Equal(["stone", "wood", "house", "wood", "house"], _log);
        Assert.Contains("AssetBundle: house (1)\n\tDependencies: 2\n\t\tstone (1)\n", Loader.AssetBundleManifestProxy!.ToString());
        Assert.True(Loader.LoadedAssetBundles["wood"].ContainsAsset("wood/b.txt"));
    }

    [Theory]
    [InlineData("", true, "no place")]
    [InlineData("FOLDER", false, "no list")]
    [InlineData("FOLDER", true, null)]
    public void A_remote_bundle_needs_the_list_and_a_folder(string url, bool hasManifest, string? failure)
    {
        // The percent sign and the blanks in this name need escaping in a URL, so the test also
        // covers paths that are not plain.
        string folder = Directory.CreateDirectory(Path.Combine(ContentFolder.Path, "100% far away")).FullName;
        // Stone is moved, not copied, so it can be found in the remote folder alone.
        Directory.Move(Path.Combine(ContentFolder.Bundles, "stone"), Path.Combine(folder, "stone"));
        if (!hasManifest) File.Delete(Path.Combine(ContentFolder.Bundles, ManifestFile.FileName));
        ClientSettings.Current = new() { RemoteAssetUrl = url.Replace("FOLDER", folder) };
        Loader.Initialize(_ => _log.Add("list"));
        var (remote, local) = (Loader.LoadAssetBundle("stone", AssetBundleLocation.Remote), Loader.LoadAssetBundle("wood"));
        // Waiting for wood is enough: the remote bundle was asked for earlier, and bundles are
        // handled one after another.
        Rig.StepUntil(() => local.IsDone);
        // Stone is loaded just in the row without a failure. Wood is loaded in each row, even
        // without the list, and the listener of Initialize is called once if the list exists and
        // otherwise not at all.
        Assert.Equal((failure == null, true, hasManifest), (Loader.IsAssetBundleLoaded("stone"), Loader.IsAssetBundleLoaded("wood"), _log.Count == 1));
        // In the successful row this compares with an empty text, which any message contains.
        Assert.Contains(failure ?? "", remote.ErrorMessage);
    }

    [Fact]
    public void What_is_on_its_way_is_counted_and_found_by_its_path()
    {
        new ManifestFile([new("wood", 1, 700, []), new("stone", 1, 300, [])]).Save(ContentFolder.Bundles);
        Loader.Initialize();
        Rig.Step(2);
        var plank = Loader.LoadAsset<TextAsset>("wood/b.txt", "wood", blockLoadingScreen: true);
        // Requests are matched by path alone: the same path with another bundle name returns the
        // request that is already under way.
        Assert.Same(plank, Loader.LoadAsset<TextAsset>("wood/b.txt", "stone"));
        Ask("stone/a.txt", "stone");
        Assert.Throws<ArgumentException>(() => Ask(" ", "stone"));
        Rig.Step();
        Loader.GetDownloadProgress(out long downloaded, out long requested);
        // The sizes 700 and 300 from the list add up to 1000 requested bytes. Two requests are
        // pending, as the repeated and the blank one do not count, and one of them blocks the
        // loading screen.
        Assert.Equal((0, 1000, 2, 1), (downloaded, requested, Loader.GetPendingAssetRequestCount(), Loader.GetPendingBlockLoadingScreenRequestCount()));
        Assert.Null(plank.Asset);
        Rig.StepUntil(() => Loader.PendingAssetRequests.Count == 0);
        Assert.Equal(0, Loader.GetDownloadProgress(onlyBlocking: true));

        Loader.LoadAssetSync<TextAsset>("wood/a.txt", "wood");
        // An asset can be unloaded once, however it was loaded; the second attempt for b.txt finds
        // nothing and returns false.
        Assert.Equal((true, true, false),
            (Loader.UnloadAsset("wood/a.txt", "wood"), Loader.UnloadAsset("wood/b.txt", "wood"), Loader.UnloadAsset("wood/b.txt", "wood")));
        // Unlike unloading the bundle, this leaves the object that the finished request holds
        // intact.
        Assert.Equal("wood/b.txt", (plank.Asset as TextAsset)?.Text);
    }

    [Fact]
    public void Only_the_latest_wish_arrives_also_when_it_is_made_while_the_first_is_told()
    {
        var (first, second) = (new AsyncMaterial(), new AsyncMaterial());
        // Both materials wait for the same asset. When first is told, second changes its wish to
        // stone, before its own turn has come.
        first.Load(null, new("wood/a.txt", "wood"), _ => second.Load(null, new("stone/a.txt", "stone")));
        second.Load(null, new("wood/a.txt", "wood"), _ => _log.Add($"{Loader.IsAssetBundleLoaded("stone")}"));
        Loader.Initialize();
        Rig.StepUntil(() => second.IsLoaded);
        // The listener from the replaced wish is kept and called once, for the new asset. Had the
        // old asset still been delivered, stone would not have been loaded yet and the entry would
        // be "False".
        Assert.Equal(["True"], _log);
    }

    sealed class Runner : Component;
}
