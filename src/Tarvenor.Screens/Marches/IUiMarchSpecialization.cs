using Tarvenor.Core;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What a row shows of a march. Each kind of march has its own source for it.</summary>
public interface IUiMarchSpecialization
{
    long MarchId { get; }
    /// <summary>0 for a march without a rally.</summary>
    long RallyId => 0;
    /// <summary>The march that the camera follows.</summary>
    long GoToMarchId => MarchId;
    UiMarchType MarchType { get; }
    WmMarchType WmMarchType { get; }

    /// <summary>Enemies are on their way to the player or to this march.</summary>
    bool IsAttentionNeeded => false;

    UiMarchesColorStyle Style { get; }
    string Headline { get; }
    /// <summary>Null hides them.</summary>
    string? Troops { get; }
    UiMarchesDestinationLabel DestinationLabel { get; }
    string DestinationName { get; }
    /// <summary>The tile to which the row's link leads; null for none.</summary>
    IntVector2? DestinationCoordinates { get; }
    /// <summary>Where the march is looked for; invalid if nobody knows.</summary>
    IntVector2 GetMarchCoords();
    /// <summary>Shows what the march gathers or does at its target. Returns false if it does neither.</summary>
    bool SetResourceIcon(UiIcon icon) => false;

    /// <summary>Null hides the progress bar.</summary>
    MarchProgress? GetProgress();
    /// <summary>0..1, asked in each frame.</summary>
    float GetDurationProgress();

    /// <summary>Null if the player may not know, an empty list if there is nothing.</summary>
    IReadOnlyList<Resp.Reward>? GetDetailedLoot() => null;
    IReadOnlyList<MarchTroops>? GetDetailedTroops() => null;
    IReadOnlyList<MarchTroops>? GetInjuredTroops() => null;
    IReadOnlyList<MarchGuardian>? GetGuardians() => null;
}
