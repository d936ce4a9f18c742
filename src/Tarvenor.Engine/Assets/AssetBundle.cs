using System.Diagnostics.CodeAnalysis;

namespace Tarvenor.Engine;

/// A folder of assets with an index. Every path is loaded once; whoever asks again gets the same object.
public sealed class AssetBundle : EngineObject
{
    readonly Dictionary<string, AssetEntry> _entries = [];
    readonly Dictionary<string, EngineObject> _loaded = [];
    readonly Dictionary<string, WeakReference<EngineObject>> _released = [];

    internal AssetBundle(string folder, AssetIndex index)
    {
        Folder = folder;
        Name = Path.GetFileName(folder);
        Pictures = new(this);
        foreach (var entry in index.Assets) _entries.Add(Normalize(entry.Path), entry);
    }

    /// A bundle that holds nothing but the manifest.
    internal AssetBundle(BundleManifest manifest) : this("", new AssetIndex([new("manifest", AssetType.Data)])) => _loaded["manifest"] = manifest;

    public IReadOnlyList<string> AssetNames => [.. _entries.Keys];

    internal string Folder { get; }
    internal PictureAssets Pictures { get; }

    /// Takes a local folder, as a path or as an address; parts of it may be escaped.
    public static BundleRequest Open(string url) => new(url);
    /// The same inside the call, for tools and pictures of single scenes. Throws if it cannot be read.
    public static AssetBundle OpenNow(string url) => BundleRequest.Read(url).Bundle;

    /// None if the bundle lacks the path or holds something of another type there.
    public T? Load<T>(string path) where T : EngineObject =>
        Normalize(path) is var key && _entries.TryGetValue(key, out var entry) ? Asset(key, entry) as T : null;

    public AssetRequest LoadAsync<T>(string path) where T : EngineObject =>
        TryEntry(path, out var entry) && entry.Type == AssetType.Text ? LoadTextAsync<T>(entry) : new(() => Load<T>(path), Preparation(path));

    public List<T> LoadAll<T>() where T : EngineObject
    {
        var all = new List<T>();
        foreach (var (key, entry) in _entries)
            if (AssetReaders.MayBe<T>(entry.Type) && Asset(key, entry) is T wanted) all.Add(wanted);
        return all;
    }

    /// Keeps an asset no longer than others do. Whoever asks for it in time gets the same object again.
    /// False if it did not keep it.
    public bool Release(string path)
    {
        if (!_loaded.Remove(Normalize(path), out var asset)) return false;
        _released[Normalize(path)] = new(asset);
        // A texture is also kept under the name of its file, where sprites find it.
        if (asset is Texture && TryEntry(path, out var entry) && entry.Type == AssetType.Texture) Release(PictureAssets.KeyOf(entry));
        return true;
    }

    public void ReleaseAll()
    {
        foreach (var (key, asset) in _loaded) _released[key] = new(asset);
        _loaded.Clear();
    }

    /// With its objects, whoever still holds one sees it as missing.
    public void Unload(bool withObjects)
    {
        if (withObjects)
        {
            foreach (var asset in _loaded.Values) Life.DestroyNow(asset);
            foreach (var released in _released.Values)
                if (released.TryGetTarget(out var asset)) Life.DestroyNow(asset);
        }
        _loaded.Clear();
        _released.Clear();
        _entries.Clear();
    }

    /// Names are compared in lower case, with '/'.
    internal static string Normalize(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    internal byte[] ReadFile(AssetEntry entry) =>
        File.ReadAllBytes(Path.Combine(Folder, entry.File ?? throw new InvalidDataException($"{entry.Path} has no file")));

    /// Something that several entries share, as sprites their picture.
    internal T Shared<T>(string key, Func<T> make) where T : EngineObject
    {
        if (Known(key) is { } known) return (T)known;
        var made = make();
        _loaded[key] = made;
        return made;
    }

    internal bool Has(string key) => Known(key) != null;

    EngineObject? Known(string key)
    {
        if (_loaded.TryGetValue(key, out var asset)) return asset.OrNone();
        if (!_released.Remove(key, out var released) || !released.TryGetTarget(out asset) || !asset.Exists()) return null;
        return _loaded[key] = asset;
    }

    /// All that other threads can do ahead, a piece of work for each file.
    internal List<Action> Preparations() => [.. _entries.Values.DistinctBy(e => e.File).Select(e => AssetReaders.Preparation(this, e)).OfType<Action>()];

    internal AssetEntry? EntryOfFile(string file, AssetType type) => _entries.Values.FirstOrDefault(e => e.File == file && e.Type == type);

    bool TryEntry(string path, [NotNullWhen(true)] out AssetEntry? entry) => _entries.TryGetValue(Normalize(path), out entry);

    /// Another thread reads the file. If that fails, it is read again the usual way, which reports the fault.
    AssetRequest LoadTextAsync<T>(AssetEntry entry) where T : EngineObject
    {
        byte[]? bytes = null;
        string key = Normalize(entry.Path);
        return new(() => _entries.ContainsKey(key) ? Asset(key, entry, bytes) as T : null, Has(key) ? null : ReadAhead);

        void ReadAhead()
        {
            try
            {
                bytes = ReadFile(entry);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                bytes = null;
            }
        }
    }

    /// <param name="text">The content of a text asset, if it has been read already.</param>
    EngineObject? Asset(string key, AssetEntry entry, byte[]? text = null)
    {
        if (Known(key) is { } known) return known;
        try
        {
            var asset = text == null ? AssetReaders.Read(this, entry) : new TextAsset(text);
            asset.Name = Path.GetFileNameWithoutExtension(entry.Path);
            _loaded[key] = asset;
            return asset;
        }
        catch (Exception e)
        {
            EngineLog.Report(new InvalidDataException($"{Name}: {entry.Path} cannot be read", e), this);
            return null;
        }
    }

    Action? Preparation(string path) => !Has(Normalize(path)) && TryEntry(path, out var entry) ? AssetReaders.Preparation(this, entry) : null;
}
