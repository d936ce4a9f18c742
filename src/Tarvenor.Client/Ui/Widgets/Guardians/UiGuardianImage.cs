using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>The guardian's picture, framed in the colour of its rarity.</summary>
public sealed class UiGuardianImage : UiGuardianDecorator
{
    [Authored] public UiQualityColor m_qualityColor;
    /// <summary>Replaces the rarity's colour while the guardian is in captivity or sacrificed.</summary>
    [Authored] public Color m_capturedColor;
    [Authored] public UiGuardianIcon m_guardianIcon;

    /// <summary>A state that the player's own data cannot tell, such as that of a guardian in a battle report. Set it before `Apply`.</summary>
    [Authored] public UiGuardianState m_predefinedState = UiGuardianState.Invalid;

    public long UniqueId { get; private set; } = -1;
    public UiGuardianState State { get; private set; }

    public override void OnApply(string guardianId, int ownerId)
    {
        UniqueId = Guardians.GetUniqueId(guardianId, ownerId);
        State = m_predefinedState == UiGuardianState.Invalid ? Guardians.GetState(UniqueId) : m_predefinedState;
        if (State.IsHeld()) m_qualityColor.SetColor(m_capturedColor);
        else m_qualityColor.SetGuardianRarity((int)Guardians.GetGuardianRarity(guardianId), forceUpdate: true);
        m_guardianIcon.SetGuardian(guardianId);
        m_guardianIcon.IsGrey = State == UiGuardianState.NotSummoned;
        SceneObject.SetActive(true);
    }
}
