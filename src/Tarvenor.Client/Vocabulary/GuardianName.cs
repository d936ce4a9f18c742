/*
 * Gives each guardian a fixed number, with None as the default; the order isn't alphabetical
 * throughout, so sorting must not renumber.
 */
namespace Tarvenor.Vocabulary;

/// <summary>The guardians by name.</summary>
public enum GuardianName
{
    None = 0,
    Aker = 1,
    Apophis = 2,
    Baba = 3,
    Phoenix = 4,
    Droconos = 5,
    Entmoor = 6,
    Jerjes = 7,
    Maahes = 8,
    Mnevis = 9,
    Scoll = 10,
    Sekhmet = 11,
    Seshat = 12,
    Sutekh = 13,
    Sobek = 14,
    Moloch = 15,
}
