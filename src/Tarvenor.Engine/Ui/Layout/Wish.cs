namespace Tarvenor.Engine;

/// <summary>The size limits of a rectangle along one axis.</summary>
readonly record struct Wish(float Min, float Preferred, float Flexible);
