namespace Tarvenor.Services.Campaigns;

/// <summary>Fetches campaigns from the game server.</summary>
public interface ITvCrmService : ICrmNetwork;
