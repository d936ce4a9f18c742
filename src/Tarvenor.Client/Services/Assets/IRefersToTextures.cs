namespace Tarvenor.Services.Assets;

/// Prebuilt data that refers to textures in its own bundle. `ResourceSerializer` decodes them on other threads before it calls `LoadTextures`.
public interface IRefersToTextures
{
    /// Available after the data has been read.
    IReadOnlyList<string> TexturePaths { get; }

    void LoadTextures();
}
