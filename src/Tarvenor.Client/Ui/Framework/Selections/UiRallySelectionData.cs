/*
 * Keeps the rally parameters that UiSelectionModel shares between screens. A new rally is
 * described by its target and IsRallyInitiator, an existing one by SelectedRallyId; SelectNewRally
 * and Select both reset first, so the two never mix.
 */
namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The rally that the player starts, joins or looks at.</summary>
public sealed record UiRallySelectionData
{
    public long SelectedRallyTargetChildId { get; set; }
    public WmEntityType SelectedRallyTargetType { get; set; }
    public long SelectedRallyTargetId { get; set; }
    public long SelectedRallyId { get; set; }
    public bool IsRallyInitiator { get; set; }
    /// <summary>Not cleared by `Reset`.</summary>
    public long PreviousSelectedRallyId { get; set; }
    public Shr.MarchType MarchType { get; set; }

    public void Reset()
    {
        SelectedRallyTargetChildId = SelectedRallyTargetId = SelectedRallyId = -1;
        SelectedRallyTargetType = WmEntityType.None;
        IsRallyInitiator = false;
        MarchType = Shr.MarchType.MarchType_INVALID;
    }

    /// <summary>Selects an existing rally.</summary>
    public void Select(long rallyId, WmEntityType targetType)
    {
        // Removes the target ids and the initiator flag of an earlier selection, which the
        // assignment below does not overwrite.
        Reset();
        (SelectedRallyId, SelectedRallyTargetType) = (rallyId, targetType);
    }
}
