namespace Tarvenor.Ui.Data;

/// Everything that screens may ask.
public interface IUiLogicData;
