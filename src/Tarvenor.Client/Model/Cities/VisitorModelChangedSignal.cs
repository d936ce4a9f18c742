namespace Tarvenor.Model.Cities;

/// <summary>The visitor's ship changed.</summary>
public sealed class VisitorModelChangedSignal : Signal;
