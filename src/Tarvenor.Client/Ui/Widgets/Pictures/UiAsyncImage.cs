using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Shows a sprite from an asset bundle once it is loaded.</summary>
public sealed class UiAsyncImage : Component
{
    [Authored] public Image m_image;

    LoadedPicture m_picture;

    public void SetImage(string assetPath, string assetBundle) => SetImage(new(assetPath, assetBundle));
    public void SetImage(AssetLocation location) => m_picture.Show(m_image, location);
}
