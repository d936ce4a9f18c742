using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>What the world-map view carries from one frame to the next.</summary>
public sealed class WmViewModel
{
    public const ushort NO_SECTOR = ushort.MaxValue;

    ushort m_playerCitySectorIndex = NO_SECTOR;
    float m_playerCityRenderHeight;

    /// <summary>The ground point in the middle of the screen.</summary>
    public float CurrentLookAtX { get; set; }
    public float CurrentLookAtZ { get; set; }
    /// <summary>True if every sector under the visible rectangle was loaded in the last frame.</summary>
    public bool ViewIsFullyLoaded { get; set; }
    /// <summary>True while `OldSectorIndex` and `OldVisibilityBitMask` name sectors on which the view holds a reference.</summary>
    public bool ViewHasCachedData { get; set; }
    public ushort OldSectorIndex { get; set; } = NO_SECTOR;
    public byte OldVisibilityBitMask { get; set; } = byte.MaxValue;
    public bool PlayerCityRenderHeightEvaluated { get; private set; }
    public bool PlayerCitySectorIndexEvaluated => m_playerCitySectorIndex != NO_SECTOR;

    /// <summary>A different sector invalidates the city's height.</summary>
    public ushort PlayerCitySectorIndex
    {
        get => m_playerCitySectorIndex;
        set
        {
            if (value != m_playerCitySectorIndex) InvalidatePlayerCityRenderHeight();
            m_playerCitySectorIndex = value;
        }
    }

    public float PlayerCityRenderHeight
    {
        get => m_playerCityRenderHeight;
        set
        {
            m_playerCityRenderHeight = value;
            PlayerCityRenderHeightEvaluated = true;
        }
    }

    public void Reset(IntVector2 lookAt)
    {
        ViewIsFullyLoaded = false;
        ViewHasCachedData = false;
        OldSectorIndex = NO_SECTOR;
        OldVisibilityBitMask = byte.MaxValue;
        m_playerCitySectorIndex = NO_SECTOR;
        InvalidatePlayerCityRenderHeight();
        SetCurrentLookAt(new(lookAt.x, 0, lookAt.y));
    }

    public void SetCurrentLookAt(Vector3 point)
    {
        CurrentLookAtX = point.X;
        CurrentLookAtZ = point.Z;
    }

    public void InvalidatePlayerCityRenderHeight()
    {
        PlayerCityRenderHeightEvaluated = false;
        m_playerCityRenderHeight = 0;
    }
}
