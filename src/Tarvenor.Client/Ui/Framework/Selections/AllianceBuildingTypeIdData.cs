namespace Tarvenor.Ui.Framework.Selections;

/// <summary>A type of alliance building, or a single building.</summary>
/// <param name="Id">-1 for the kind.</param>
public sealed record AllianceBuildingTypeIdData(AllianceBuildingType Type, long Id)
{
    public bool HasInstance => Id != -1;
}
