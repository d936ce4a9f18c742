namespace Tarvenor.Services.Assets;

/// <summary>Prebuilt data that refers to textures in its own bundle.
/// `ResourceSerializer` decodes them on other threads before it calls `LoadTextures`.</summary>
public interface IRefersToTextures
{
    /// <summary>Available after the data has been read.</summary>
    IReadOnlyList<string> TexturePaths { get; }

    void LoadTextures();
}
