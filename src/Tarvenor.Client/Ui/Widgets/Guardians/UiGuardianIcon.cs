using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A guardian's face before its background.</summary>
public sealed class UiGuardianIcon : UiViewWithoutContext
{
    [Authored] public Image m_background, m_face;
    [Authored] public UiPositionOffsetByGuardian? m_optionalPositionOffset;

    LoadedPicture m_asyncBackground, m_asyncFace;

    /// <summary>Draws the face in grey, for a guardian that is not summoned.</summary>
    public bool IsGrey { set => m_face.Material = (value ? Art.Grey : null)!; }

    /// <summary>A kind without pictures changes nothing.</summary>
    public void SetGuardian(string guardianId)
    {
        if (GameAssetDatabaseManager.GetGuardian(guardianId) is not { } asset) return;
        m_asyncBackground.Show(m_background, asset.BackgroundLocation);
        m_asyncFace.Show(m_face, asset.FaceLocation);
        m_optionalPositionOffset?.SetGuardian(guardianId);
    }
}
