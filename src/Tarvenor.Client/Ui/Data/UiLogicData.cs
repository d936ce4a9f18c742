namespace Tarvenor.Ui.Data;

/// Gives out the providers of the data.
public sealed class UiLogicData : IUiLogicData;
