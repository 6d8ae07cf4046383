/*
 * Lets callers read a session's name, but not set it through this interface.
 */
namespace Game;

public partial interface IQVInteractionSession
{
    string Name { get; }
}
