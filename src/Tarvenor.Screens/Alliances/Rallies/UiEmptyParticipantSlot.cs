/*
 * Translates a join state into the sign, pulse and opacity of one free place.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>A free place in a rally. It pulses while the player can take it.</summary>
public sealed class UiEmptyParticipantSlot : Component
{
    const float JOINABLE = 1, ALREADY_JOINED = 0.7f, NOT_JOINABLE = 0.35f;

    [Authored] public Image m_image;
    [Authored] public UiAlphaPulse m_alphaPulse;

    public void Initialize(UiAllianceRallyParticipants.UiJoinState joinState)
    {
        // Only Joinable pulses. AlreadyJoined keeps the plus sign but stands still at 0.7, and
        // NotJoinable gets the lock at 0.35, so a new state would fall into the last opacity but
        // show the plus sign.
        bool isJoinable = joinState == UiAllianceRallyParticipants.UiJoinState.Joinable;
        m_image.Sprite = Art.Of(joinState == UiAllianceRallyParticipants.UiJoinState.NotJoinable ? Sign.Lock : Sign.Plus);
        m_alphaPulse.Enabled = isJoinable;
        m_alphaPulse.ForceAlpha(isJoinable ? JOINABLE : joinState == UiAllianceRallyParticipants.UiJoinState.AlreadyJoined ? ALREADY_JOINED : NOT_JOINABLE);
    }
}
