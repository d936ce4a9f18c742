/*
 * Shows or hides one edit button by the permission that its mode needs, and handles its clicks. A
 * click first raises OnEditClicked, so that a view holding the icon can react, and then goes on by
 * mode: NameAndTag opens an overlay, JoinType orders the opposite lock state, and the other modes
 * leave the work to the event.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>An edit button. Hidden for members who may not change the value.</summary>
public sealed class UiAllianceInfoEditIcon : UiAllianceView
{
    public enum EditMode
    {
        JoinType = 0,
        Description = 1,
        NameAndTag = 2,
        InternalDescription = 3,
        Language = 4,
    }

    [Authored] public UiButton m_button;
    [Authored] public EditMode m_mode;

    /// <summary>Raised before the button's own action.</summary>
    public event Action? OnEditClicked;

    [Inject] public AllianceOrders Orders { get; set; }

    /// <summary>
    /// The last case serves Language, and would also take a value outside the enum.
    /// </summary>
    bool IsAllowed => m_mode switch
    {
        EditMode.JoinType => HasPermission(UiAlliancePermission.EditJoinType),
        EditMode.Description => HasPermission(UiAlliancePermission.EditInfo),
        EditMode.NameAndTag => HasPermission(UiAlliancePermission.EditName) && HasPermission(UiAlliancePermission.EditTag),
        EditMode.InternalDescription => HasPermission(UiAlliancePermission.EditInternalDescription),
        _ => HasPermission(UiAlliancePermission.EditLanguage),
    };

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_button.SceneObject.SetActive(IsAllowed);
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData);
        m_button.SetClickCallback(OnBtEdit);
        // The two texts have a key each, while the other modes share EditKey.
        m_button.SetOrder(m_mode switch
        {
            EditMode.Description => AllianceOrders.KeyOfText(isInternal: false),
            EditMode.InternalDescription => AllianceOrders.KeyOfText(isInternal: true),
            _ => AllianceOrders.EditKey,
        });
    }

    bool OnBtEdit(UiButton button)
    {
        OnEditClicked?.Invoke();
        if (m_mode == EditMode.NameAndTag) AllianceOverlayType.EditAlliance.OpenOverlay();
        if (m_mode != EditMode.JoinType) return true;
        // Read before the order is made, so that the lambda sends a fixed value: for an open
        // alliance it is true, which locks it.
        bool locks = !Provider.IsLocked(AllianceId);
        return Orders.Edit(service => service.SetLocked(locks));
    }
}
