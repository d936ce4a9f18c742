namespace Tarvenor.Engine;

/// <summary>Directional lights illuminate everything from the same direction and cast shadows. Point lights illuminate their surroundings.</summary>
public enum LightKind { Directional, Point }
