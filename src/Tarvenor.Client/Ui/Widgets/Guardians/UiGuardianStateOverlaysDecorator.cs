/*
 * Turns a guardian's state into signs and a banner for summoning or evolving. OnApply remembers
 * the kind and the owner, and UpdateContent applies them again when one of the events chosen in
 * OnFirstFrame arrives.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Signs on a card that tell the guardian's state. They follow changes of guardians and material without the card's owner.</summary>
public sealed class UiGuardianStateOverlaysDecorator : UiGuardianDecorator
{
    [Authored] public SceneObject m_deadIndicator, m_capturedIndicator, m_onMarchIndicator, m_notSummonedIndicator, m_canSummonOrEvolveBanner;
    [Authored] public Text m_summonOrEvolveText;
    [Authored] public UiQualityColor? m_qualityColor;
    [Authored] public bool m_allowShowMarch;

    string? m_guardianId;
    int m_ownerId;

    public override void OnApply(string guardianId, int ownerId)
    {
        (m_guardianId, m_ownerId) = (guardianId, ownerId);
        long id = Guardians.GetUniqueId(guardianId, ownerId);
        var state = Guardians.GetState(id);
        bool isOwn = IsOwn(ownerId);
        // The owner is checked first, so nobody is offered a step for another player's guardian.
        bool canSummon = isOwn && Guardians.CanSummon(guardianId, id), canEvolve = isOwn && Guardians.CanEvolve(guardianId, id);

        // A coming sacrifice is shown to everybody, plain captivity only to the owner.
        m_capturedIndicator.SetActive(state == UiGuardianState.ToBeSacrificed || isOwn && state == UiGuardianState.Captured);
        m_deadIndicator.SetActive(isOwn && state == UiGuardianState.Sacrificed);
        // Once there is enough to summon, the lock gives way to the banner.
        m_notSummonedIndicator.SetActive(isOwn && state == UiGuardianState.NotSummoned && !canSummon);
        m_onMarchIndicator.SetActive(m_allowShowMarch && Guardians.IsOnMarch(id));
        bool isReady = (canSummon || canEvolve) && !state.IsHeld();
        m_canSummonOrEvolveBanner.SetActive(isReady);
        // A hidden banner keeps its old words and colour.
        if (!isReady) return;
        m_summonOrEvolveText.Value = UiTextTools.Localize(canEvolve ? "base.guardians.Evolve" : "base.guardians.Summon");
        m_qualityColor?.SetGuardianRarity((int)Guardians.GetGuardianRarity(guardianId), forceUpdate: true);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Null until the first Apply, so earlier events do nothing. Apply rather than OnApply,
        // because the child decorators must follow too.
        if (m_guardianId != null) Apply(m_guardianId, m_ownerId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.CityResources);
    }
}
