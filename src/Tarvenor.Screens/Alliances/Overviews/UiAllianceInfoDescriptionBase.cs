namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>Base class for an alliance's public description and its internal one for members.</summary>
public abstract class UiAllianceInfoDescriptionBase : UiAllianceView
{
    public enum Flavor
    {
        Info = 0,
        InternalDescription = 1,
    }

    [Authored] public Flavor m_flavor;

    protected bool IsInternal => m_flavor == Flavor.InternalDescription;

    /// <summary>Removes the blank that the server stores for an empty text.</summary>
    protected string Written => (IsInternal ? Provider.GetAllianceInternalDescription() : Provider.GetAllianceDescription(AllianceId)).Trim();

    protected string DefaultDescription => Localize(IsInternal
        ? HasPermission(UiAlliancePermission.EditInternalDescription) ? "defaultdescription_internal_editable" : "defaultdescription_internal_static"
        : IsOwnAlliance && HasPermission(UiAlliancePermission.EditInfo) ? "defaultdescription_ownalliance" : "defaultdescription_foreignalliance");

    /// <summary>Empty until the alliance's details are loaded.</summary>
    protected string GetDescription() =>
        Written is { Length: > 0 } text ? text : Provider.GetAllianceLevel(AllianceId) == -1 ? "" : DefaultDescription;

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceDetailData);
    }
}
