namespace Tarvenor.Model.Alliances;

/// The list of members changed.
public sealed class AlliancesMembersDataModelChangedSignal : Signal;
