using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Shows a building at a level, in the image on the same object.</summary>
public sealed class UiBuildingImage : Component
{
    [Authored] public UiBuildingType m_type;
    [Authored] public int m_level;

    LoadedPicture m_picture;

    public void SetBuildingType(UiBuildingType type, int level)
    {
        (m_type, m_level) = (type, level);
        Load();
    }

    /// <summary>The picture for the highest look that the level has reached.</summary>
    public static AssetLocation LocationOf(UiBuildingType type, int level)
    {
        if (GameAssetDatabaseManager.GetBuilding(type) is not { LevelCount: > 0 } building) return default;
        int look = building.LevelCount - 1;
        while (look > 0 && building.GetLevel(look).MinLevel > level) look--;
        return building.GetLevel(look).IconLocation;
    }

    protected override void OnFirstFrame() => Load();

    void Load()
    {
        if (m_level >= 1 && m_type != UiBuildingType.Invalid && Get<Image>() is { } image) m_picture.Show(image, LocationOf(m_type, m_level));
    }
}
