using System.Collections;
using Tarvenor.Net.Serialization;

namespace Tarvenor.Services.Assets;

/// <summary>Reads prebuilt data from the text assets of a bundle. A missing or damaged file is logged with its path and reported as a failure.</summary>
public static class ResourceSerializer
{
    const ushort FORMAT_VERSION = 1;

    public static T? LoadAsset<T>(string path, string bundle) where T : EngineObject => AssetLoader.Instance.LoadAssetSync<T>(path, bundle);

    /// <summary>Null if the file is missing or damaged.</summary>
    public static T? ReadSync<T>(string bundle, string path) where T : class, ITvSerializable, new()
    {
        var data = new T();
        if (Parse(TakeBytes(LoadAsset<TextAsset>(path, bundle), bundle, path), data) is { } fault)
        {
            LogUnreadable(path, fault);
            return null;
        }
        (data as IRefersToTextures)?.LoadTextures();
        return data;
    }

    /// <summary>A coroutine that fills `data` on another thread and then calls `state` with the outcome. `data` must not be used until then.</summary>
    public static IEnumerator ReadAsync(string bundle, string path, ITvSerializable data, ITvSerializerState state)
    {
        var request = AssetLoader.Instance.LoadAsset<TextAsset>(path, bundle);
        while (!request.IsDone) yield return null;
        byte[]? bytes = TakeBytes(request.Asset as TextAsset, bundle, path);
        string? fault = null;
        var parsing = App.RunInBackground(() => fault = Parse(bytes, data));
        while (!parsing.IsDone) yield return null;
        if ((fault ?? parsing.Error?.Message) is { } reason)
        {
            LogUnreadable(path, reason);
            state.OnFailed();
            yield break;
        }

        if (data is IRefersToTextures textured)
        {
            var textures = textured.TexturePaths.Select(texture => AssetLoader.Instance.LoadAsset<Texture>(texture, bundle)).ToList();
            while (!textures.TrueForAll(texture => texture.IsDone)) yield return null;
            textured.LoadTextures();
        }
        yield return null;
        state.OnSuccess(data);
    }

    /// <summary>Reported as an exception, because only those are written to the error log on disk.</summary>
    public static void LogUnreadable(string path, string reason) => EngineLog.Report(new InvalidDataException($"The file '{path}' cannot be read: {reason}"));

    /// <summary>Releases the asset after reading. Returns null if the file is missing.</summary>
    static byte[]? TakeBytes(TextAsset? asset, string bundle, string path)
    {
        byte[]? bytes = asset?.Bytes;
        AssetLoader.Instance.UnloadAsset(path, bundle);
        return bytes;
    }

    /// <summary>Returns the error, or null. Thread-safe.</summary>
    static string? Parse(byte[]? bytes, ITvSerializable data)
    {
        if (bytes == null) return "it is missing";
        try
        {
            using var stream = new MemoryStream(bytes, writable: false);
            data.Serialize(new SerializerReader(stream), FORMAT_VERSION);
            return null;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            return e.Message;
        }
    }
}
