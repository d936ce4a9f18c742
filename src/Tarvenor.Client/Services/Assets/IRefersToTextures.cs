namespace Tarvenor.Services.Assets;

/// Baked data that names textures of its own bundle. ResourceSerializer has them decoded on other threads before it calls LoadTextures.
public interface IRefersToTextures
{
    /// Known once the data has been read.
    IReadOnlyList<string> TexturePaths { get; }

    void LoadTextures();
}
