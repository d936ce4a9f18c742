namespace Tarvenor.Model.Marches;

/// <summary>A march has become one of another type, for example a gathering one has arrived and occupies its ground:
/// the new record, its type, and the number of the old type.</summary>
public sealed class ExtendedMarchChangedSignal : Signal<Resp.ExtendedMarch, Shr.MarchType, int>;
