namespace Tarvenor.Model.Alliances;

/// <summary>The list of members changed.</summary>
public sealed class AlliancesMembersDataModelChangedSignal : Signal;
