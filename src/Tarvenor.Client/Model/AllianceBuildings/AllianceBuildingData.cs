/*
 * Copies the server's definition of a building type into an immutable record, turning its numbers
 * into the client's enums.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The definition of one type of alliance building.</summary>
public sealed record AllianceBuildingData
{
    public AllianceBuildingData() { }

    public AllianceBuildingData(Resp.AllianceBuildingData message)
    {
        // The casts check nothing: a number without a member in the enum is kept as it is.
        Type = (AllianceBuildingType)message.type;
        Category = (AllianceBuildingCategory)message.category;
        Size = new(message.sizeX, message.sizeY);
        // A new array, independent of the message's list. Record equality compares arrays by
        // reference, so equal contents are not enough.
        RequiredBuildingTypes = [.. message.requiredBuildingTypes.Select(type => (AllianceBuildingType)type)];
        RequiredDivinePowerId = message.requiredDivinePowerId;
        MaxAmountPerCategory = message.maxAmountPerCategory;
    }

    public AllianceBuildingType Type { get; init; }
    public AllianceBuildingCategory Category { get; init; }
    /// <summary>In tiles.</summary>
    public IntVector2 Size { get; init; }
    /// <summary>The alliance has to have these first.</summary>
    public AllianceBuildingType[] RequiredBuildingTypes { get; init; } = [];
    public string RequiredDivinePowerId { get; init; } = "";
    public int MaxAmountPerCategory { get; init; }
}
