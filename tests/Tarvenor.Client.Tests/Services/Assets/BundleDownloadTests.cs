/*
 * Runs the asset loader against a loopback web server and tells a download from a cache hit by the
 * number of requests the server has seen. The constructor moves "stone" out of the local content
 * folder, so that a start finds it only on the server or in the cache. Release then writes the
 * manifest that decides which content counts as current. The tests edit the remote files, publish
 * them or leave them unpublished, and call Load, which restarts the loader and steps the rig until
 * the bundle is done.
 */
using System.IO.Compression;
using Tarvenor.Client.Tests.Net;
using Tarvenor.Frame;
using Tarvenor.Net;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Client.Tests.Services.Assets;

/// <summary>Tests bundles that are downloaded from a web server and cached.</summary>
public sealed class BundleDownloadTests : BundleFixture
{
    readonly LoopbackServer _server = new();
    readonly string _remote = Directory.CreateTempSubdirectory("remote").FullName;

    public BundleDownloadTests()
    {
        // The fixture's constructor has run by now, so the folder of "stone" exists and can be
        // moved.
        Directory.Move(Path.Combine(ContentFolder.Bundles, "stone"), Path.Combine(_remote, "stone"));
        ClientSettings.Current = new() { RemoteAssetUrl = _server.Url + "/bundles" };
        // The last part of the request path picks the folder, which is zipped anew for each
        // request. An edited file is thus served without touching the server.
        _server.Answer = (request, response) =>
        {
            using var archive = new MemoryStream();
            ZipFile.CreateFromDirectory(Path.Combine(_remote, Path.GetFileName(request.Target)), archive);
            return LoopbackServer.Send(response, 200, archive.ToArray());
        };
        // Replaces the fixture's manifest, which still lists four bundles, by one whose only entry
        // is computed from the remote folder.
        Release();
    }

    public override void Dispose()
    {
        // The server stops first, because its answers read the folder that is deleted next.
        _server.Dispose();
        Directory.Delete(_remote, recursive: true);
        base.Dispose();
    }

    /// <summary>Publishes the current version of the remote bundle.</summary>
    void Release() => new ManifestFile([ManifestEntry.Of(Path.Combine(_remote, "stone"))]).Save(ContentFolder.Bundles);

    /// <summary>Simulates a restart of the program.</summary>
    AssetBundleProxy Load()
    {
        Life.DestroyNow(Loader.SceneObject);
        Loader.Initialize();
        var bundle = Loader.LoadAssetBundle("stone", AssetBundleLocation.Remote);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            // While traffic is pending the step gets zero time, so waiting for the real network
            // uses up no game time.
            Rig.Step(1, Traffic.Pending > 0 ? 0 : 1f / 60);
            return bundle.IsDone;
        }, TimeSpan.FromMinutes(2)));
        return bundle;
    }

    [Fact]
    public void A_version_is_downloaded_once_and_replaced_by_the_next()
    {
        // The first start downloads, the second must be content with the cache: one request in
        // all.
        for (int start = 0; start < 2; start++) Assert.Equal("", Load().ErrorMessage);
        Assert.Equal("stone/a.txt", Loader.LoadAssetSync<TextAsset>("stone/a.txt", "stone")!.Text);
        Assert.Single(_server.Requests);

        File.WriteAllText(Path.Combine(_remote, "stone", "a.txt"), "polished");
        Release();
        Load();
        Assert.Equal("polished", Loader.LoadAssetSync<TextAsset>("stone/a.txt", "stone")!.Text);
        Assert.Equal(2, _server.Requests.Count);
        // Finding a single folder also shows that the replaced version has left the cache.
        string stored = Path.Combine(Assert.Single(Directory.GetDirectories(Path.Combine(Device.DataFolder, "bundles", "stone"))), "a.txt");
        File.WriteAllText(stored, "");                                  // damaged by a crash
        Load();
        Assert.Equal("polished", Loader.LoadAssetSync<TextAsset>("stone/a.txt", "stone")!.Text);
        Assert.Equal(3, _server.Requests.Count);

        // The cached copy is valid here, so only this switch can cause the fourth request.
        AssetLoader.ForceAssetBundleDownload = true;
        Load();
        Assert.Equal(4, _server.Requests.Count);
    }

    [Fact]
    public void Content_that_the_list_does_not_name_is_thrown_away()
    {
        // Without a Release the manifest still describes the former text, so the download must be
        // refused.
        File.WriteAllText(Path.Combine(_remote, "stone", "a.txt"), "forged");
        Assert.EndsWith("Reason: The content is not that of the manifest", Load().ErrorMessage);
        Assert.False(Loader.IsAssetBundleLoaded("stone"));
        // The same bytes are accepted once the manifest is computed from them.
        Release();
        Assert.Equal("", Load().ErrorMessage);
        ClientSettings.Current = new() { RemoteAssetUrl = "http://example.org/bundles" };
        // The bundle is cached by now. Without this switch the new address would not be needed and
        // no error would appear.
        AssetLoader.ForceAssetBundleDownload = true;
        Assert.Contains("without encryption", Load().ErrorMessage);
    }
}
