namespace Tarvenor.Model.Dungeons;

/// Asks for facts about dungeons.
public interface IDungeonService;
