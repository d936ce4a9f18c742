/*
 * Looks up a guardian's asset by its id and shows the background or the face from it in the target
 * image.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Shows one picture of a guardian in an image of an offer.</summary>
public sealed class UiGuardianOfferSpriteLoader : Component
{
    public enum AssetType
    {
        None = 0,
        Background = 1,
        Face = 2,
    }

    [Authored] public Image m_target;
    /// <summary>
    /// Only Background selects the background; None shows the face, just as Face does.
    /// </summary>
    [Authored] public AssetType m_type = AssetType.Face;
    [Authored] public GuardianName m_guardian;
    /// <summary>Shows `m_guardian` whenever the image appears.</summary>
    [Authored] public bool m_initOnEnable = true;

    LoadedPicture m_sprite;

    /// <summary>
    /// An id without an asset leaves the image as it was.
    /// </summary>
    public void SetGuardian(string guardianId)
    {
        if (GameAssetDatabaseManager.GetGuardian(guardianId) is { } asset)
            m_sprite.Show(m_target, m_type == AssetType.Background ? asset.BackgroundLocation : asset.FaceLocation);
    }

    /// <summary>
    /// While the flag is set, each enabling replaces a guardian that a caller chose.
    /// </summary>
    protected override void OnEnabled()
    {
        if (m_initOnEnable) SetGuardian(UiEnumHelper.Convert(m_guardian));
    }
}
