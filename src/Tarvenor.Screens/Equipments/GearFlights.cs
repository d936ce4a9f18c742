using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>The layer in which gear flies between the equipment list and the slots. It also sends the orders to equip and unequip, so that a piece
/// that is scrolled out of view can be equipped too.</summary>
public sealed class GearFlights : UiView
{
    readonly List<UiGuardianEquipAnimationController> m_arriving = [];
    int m_lastArrival = -1;

    [Inject] public GuardianGearEquipSignal EquipSignal { get; set; }
    [Inject] public GuardianGearUnequipSignal UnequipSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal BreakAnimationsSignal { get; set; }
    [Inject] public GuardianGearEquipChangedSignal EquipChangedSignal { get; set; }
    [Inject] public GuardianGearDataModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public GearOrders Orders { get; set; }

    [Authored] public GuardianGearSlot[] m_slots = [];
    [Authored] public GuardianEquipmentList m_list;
    /// <summary>The start or end of flights for pieces without a visible row.</summary>
    [Authored] public Transform m_inventory;
    [Authored] public UiGuardianEquipAnimationController m_pieceTemplate;
    /// <summary>The animation of pieces that leave a slot.</summary>
    [Authored] public UiAnimationControllerBase m_leavingPieces;
    [Authored] public UiAnimationConfig m_flight;

    /// <summary>True while the piece is flying to a slot or an order for it is pending.</summary>
    public bool IsBusy(GuardianGear piece) =>
        m_arriving.Exists(flight => piece.HasSameUniqueId(flight.Piece)) || Orders.Sender.IsPending(GearOrders.KeyOf(piece));

    /// <summary>Ends all flights at once. Returns false if none was in progress in this frame.</summary>
    public bool Interrupt()
    {
        bool isAnyFlying = m_arriving.Count > 0 || m_lastArrival == Time.Frame;
        OnBreak();
        return isAnyFlying;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EquipSignal.AddListener(OnEquip);
        UnequipSignal.AddListener(OnUnequip);
        BreakAnimationsSignal.AddListener(OnBreak);
    }

    /// <summary>Flights in progress end with the screen, and their orders are sent.</summary>
    protected override void OnDisabled()
    {
        OnBreak();
        BreakAnimationsSignal.RemoveListener(OnBreak);
        UnequipSignal.RemoveListener(OnUnequip);
        EquipSignal.RemoveListener(OnEquip);
        base.OnDisabled();
    }

    void OnEquip(GuardianGear piece, long guardian)
    {
        if (IsBusy(piece) || PlanOf(piece) is not { } plan || SlotFor(plan) is not { } slot) return;
        if (slot.GuardianGear is { } replaced) Leave(slot, replaced);
        var flight = Life.Clone(m_pieceTemplate, Transform);
        flight.SceneObject.SetActive(true);
        flight.Get<GearIconComponent>()!.UpdateContent(plan, isLocked: false);
        m_arriving.Add(flight);
        flight.Fly(piece, guardian, m_list.FindIcon(piece) ?? m_inventory, slot.Transform, ended: () => End(flight));
    }

    void OnUnequip(GuardianGear piece)
    {
        if (IsBusy(piece)) return;
        if (Array.Find(m_slots, slot => piece.HasSameUniqueId(slot.GuardianGear)) is { } holder) Leave(holder, piece);
        Orders.Unequip(piece, done: WhileOpen(() => EquipChangedSignal.Dispatch(new(piece, null))), failed: _ => ModelChangedSignal.Dispatch());
    }

    void OnBreak()
    {
        m_leavingPieces.StopAllAnimations(completeImmediately: true);
        while (m_arriving.Count > 0) m_arriving[^1].EquipAndDestroyIfNecessary();
    }

    void End(UiGuardianEquipAnimationController flight)
    {
        m_arriving.Remove(flight);
        m_lastArrival = Time.Frame;
        Life.Destroy(flight.SceneObject);
        ModelChangedSignal.Dispatch();          // Slots and list show again what the model holds, whatever came of the order.
    }

    void Leave(GuardianGearSlot slot, GuardianGear piece)
    {
        var copy = Life.Clone(m_pieceTemplate.SceneObject, Transform);
        copy.SetActive(true);
        copy.Get<GearIconComponent>()!.UpdateContent(PlanOf(piece)!, isLocked: false);
        m_leavingPieces.AddAnimationOfCloned(copy, m_inventory, slot.Transform, m_flight, 0, 0, destroyAtEnd: true);
        slot.SetGearTemporarilyInvisible();
    }

    GuardianGearSlot? SlotFor(GuardianGearDefinitionData plan) => Array.Find(m_slots, slot => slot.Slot == plan.Slot);
    static GuardianGearDefinitionData? PlanOf(GuardianGear piece) => Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId);
}
