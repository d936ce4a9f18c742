namespace Tarvenor.Model.Marches;

/// Sends troops out and calls them back.
public interface IMarchService;
