using System.Diagnostics.CodeAnalysis;

namespace Tarvenor.Engine;

/// <summary>A folder of assets with an index. Each asset is loaded once and then shared.</summary>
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

    /// <summary>Creates a bundle that contains only the manifest.</summary>
    internal AssetBundle(BundleManifest manifest) : this("", new AssetIndex([new("manifest", AssetType.Data)])) => _loaded["manifest"] = manifest;

    public IReadOnlyList<string> AssetNames => [.. _entries.Keys];

    internal string Folder { get; }
    internal PictureAssets Pictures { get; }

    /// <summary>Opens the bundle in a local folder, which is given as a path or as a file URL with optional escapes.</summary>
    public static BundleRequest Open(string url) => new(url);
    /// <summary>Opens the bundle synchronously, for tools and tests. Throws if it cannot be read.</summary>
    public static AssetBundle OpenNow(string url) => BundleRequest.Read(url).Bundle;

    /// <summary>Returns null if the path does not exist in the bundle or has an asset of another type.</summary>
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

    /// <summary>Keeps only a weak reference to the asset. A later `Load` returns the same object if it still exists.
    /// Returns false if the asset was not loaded.</summary>
    public bool Release(string path)
    {
        if (!_loaded.Remove(Normalize(path), out var asset)) return false;
        _released[Normalize(path)] = new(asset);
        // The texture may also be stored under its file name, which sprites use.
        if (asset is Texture && TryEntry(path, out var entry) && entry.Type == AssetType.Texture) Release(PictureAssets.KeyOf(entry));
        return true;
    }

    public void ReleaseAll()
    {
        foreach (var (key, asset) in _loaded) _released[key] = new(asset);
        _loaded.Clear();
    }

    /// <summary>With `withObjects`, the loaded assets are destroyed, too.</summary>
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

    /// <summary>Converts a path to lower case with '/' as the separator.</summary>
    internal static string Normalize(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    internal byte[] ReadFile(AssetEntry entry) =>
        File.ReadAllBytes(Path.Combine(Folder, entry.File ?? throw new InvalidDataException($"{entry.Path} has no file")));

    /// <summary>Returns an object that several entries share, such as the texture of an atlas.</summary>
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

    /// <summary>Returns one action per file for the work that other threads can do in advance.</summary>
    internal List<Action> Preparations() => [.. _entries.Values.DistinctBy(e => e.File).Select(e => AssetReaders.Preparation(this, e)).OfType<Action>()];

    internal AssetEntry? EntryOfFile(string file, AssetType type) => _entries.Values.FirstOrDefault(e => e.File == file && e.Type == type);

    bool TryEntry(string path, [NotNullWhen(true)] out AssetEntry? entry) => _entries.TryGetValue(Normalize(path), out entry);

    /// <summary>Reads the file on another thread. If this fails, it is read again on the main thread, which reports the error.</summary>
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

    /// <param name="text">The content of a text asset, if it has already been read.</param>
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
