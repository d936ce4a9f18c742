using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>The flight of a piece of gear to a slot. The order to equip it is sent when it arrives, or at once if the flight is interrupted.
/// Escape cancels it.</summary>
public sealed class UiGuardianEquipAnimationController : UiAnimationControllerBase
{
    Action? m_ended;
    long m_guardian;
    bool m_isFlying;

    [Inject] public GearOrders Orders { get; set; }
    [Inject] public GuardianGearEquipChangedSignal EquipChangedSignal { get; set; }

    [Authored] public UiAnimationConfig m_flight;
    /// <summary>Played at the slot when the piece arrives.</summary>
    [Authored] public ParticleSystem m_sparks;

    public GuardianGear? Piece { get; private set; }

    /// <param name="ended">Called once, when the server has answered or the flight was cancelled.</param>
    public void Fly(GuardianGear piece, long guardian, Transform from, Transform to, Action ended)
    {
        (Piece, m_guardian, m_ended, m_isFlying) = (piece, guardian, ended, true);
        AddAnimationOfCloned(SceneObject, to, from, m_flight, 0, 0, destroyAtEnd: false);
    }

    /// <summary>Sends the order at once if the piece is still flying.</summary>
    public void EquipAndDestroyIfNecessary()
    {
        bool mustEquip = m_isFlying && !Input.KeyDown(Key.Escape);
        StopAllAnimations(completeImmediately: false);
        m_isFlying = false;
        if (mustEquip) Orders.Equip(Piece!, m_guardian);
        End();
    }

    protected override void OnFrame()
    {
        if (m_isFlying && Input.KeyDown(Key.Escape)) EquipAndDestroyIfNecessary();
        else base.OnFrame();
    }

    /// <summary>The piece is shown in the slot until the server has answered. Only then the changed bonuses are shown.</summary>
    protected override void OnNonOverlappingAnimationsPlayed()
    {
        if (!m_isFlying) return;
        m_isFlying = false;
        var change = new UiGuardianGearChangeInfo(ShowArrival(), Piece);
        if (!Orders.Equip(Piece!, m_guardian, done: () => Finish(change), failed: _ => End())) End();
    }

    /// <summary>Returns the piece that this one replaces.</summary>
    GuardianGear? ShowArrival()
    {
        if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(Piece!.DefinitionId) is not { } plan) return null;
        m_sparks.StartColor = GuardianGearGfxManager.GetCraftingGearRarityParticleColor(plan.Rarity);
        m_sparks.Play();
        GameSounds.Play(GameSound.GearPutOn);
        return Data.GuardianGearDataProvider.GetEquippedGearForSlot(m_guardian, plan.Slot);
    }

    /// <summary>An interrupted flight shows nothing more.</summary>
    void Finish(UiGuardianGearChangeInfo change)
    {
        if (m_ended != null) EquipChangedSignal.Dispatch(change);
        End();
    }

    void End()
    {
        var ended = m_ended;
        m_ended = null;
        ended?.Invoke();
    }
}
